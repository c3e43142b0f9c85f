#pragma once

#include "engine/ui/Button.hpp"

namespace Ui {

// Names the buttons that close a panel.
class CloseButtonProviderMonoComponent final : public engine::Component {
public:
    const std::vector<engine::Ref<engine::Button>>& CloseButtons() const { return _closeButtons; }
    void Add(engine::Button& button) { _closeButtons.emplace_back(button); }
    void SetInteractable(bool isInteractable) {
        for (const auto& button : _closeButtons)
            if (button) // none any more while the panel is destroyed
                button->SetInteractable(isInteractable);
    }

private:
    std::vector<engine::Ref<engine::Button>> _closeButtons;
    BOOST_DESCRIBE_CLASS(CloseButtonProviderMonoComponent, (), (), (), (_closeButtons))
};

}
