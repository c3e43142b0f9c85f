#pragma once

#include "backend/IReconnectionService.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// Tells what is wrong with the server and offers to try again.
class ReconnectionPanel final : public PanelBase {
public:
    void Tell(BackEnd::Outage outage) const {
        using enum BackEnd::Outage;
        for (const auto& [parts, cause] :
             {std::pair(&_ofNoAnswer, NoAnswer), std::pair(&_ofNotTaken, NotTaken),
              std::pair(&_ofNotLetIn, NotLetIn)})
            for (const auto& part : *parts)
                part->SetActive(outage == cause);
    }
    // How long the button rests after a tap.
    int SecondsWait() const { return _secondsWait; }
    engine::Button& ClickButton() const { return *_clickButton; }
    // Stands in the button's place while it rests.
    engine::Button& TimerButton() const { return *_timerButton; }
    engine::Text& CounterText() const { return *_counterText; }

private:
    std::vector<engine::Ref<engine::SceneObject>> _ofNoAnswer, _ofNotTaken, _ofNotLetIn; // its words
    int _secondsWait = 5;
    engine::Ref<engine::Button> _clickButton, _timerButton;
    engine::Ref<engine::Text> _counterText;

    BOOST_DESCRIBE_CLASS(ReconnectionPanel, (), (), (),
                         (_ofNoAnswer, _ofNotTaken, _ofNotLetIn, _secondsWait, _clickButton, _timerButton,
                          _counterText))
};

}
