#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"

#include <cctype>
#include <functional>

namespace Tools {

// What a label's object is called, so that scripts find it: "GoldenMadness".
inline std::string NameFrom(std::string label) {
    std::erase_if(label, [](unsigned char letter) { return !std::isalnum(letter); });
    return label;
}

// Shows with a mark whether what it switches is on.
class DebugButton final : public engine::Component {
public:
    void Show(const std::string& label, std::function<void()> tapped, std::function<bool()> isOn = {}) {
        Holder().SetName(NameFrom(label));
        _label->SetText(label);
        _tap = _button->Clicked.Subscribe(std::move(tapped));
        _isOn = std::move(isOn);
        Refresh();
    }
    void Refresh() { _mark->SetActive(_isOn && _isOn()); }
    const std::string& Label() const { return _label->GetText(); }

private:
    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Text> _label;
    engine::Ref<engine::SceneObject> _mark;
    std::function<bool()> _isOn;
    engine::Subscription _tap;

    BOOST_DESCRIBE_CLASS(DebugButton, (), (), (), (_button, _label, _mark))
};

}
