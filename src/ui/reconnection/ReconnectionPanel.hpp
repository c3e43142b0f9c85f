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
        for (const auto& part : _ofNoAnswer)
            part->SetActive(outage == BackEnd::Outage::NoAnswer);
        for (const auto& part : _ofNotTaken)
            part->SetActive(outage == BackEnd::Outage::NotTaken);
    }
    // How long the button rests after a tap.
    int SecondsWait() const { return _secondsWait; }
    engine::Button& ClickButton() const { return *_clickButton; }
    // Stands in the button's place while it rests.
    engine::Button& TimerButton() const { return *_timerButton; }
    engine::Text& CounterText() const { return *_counterText; }

private:
    std::vector<engine::Ref<engine::SceneObject>> _ofNoAnswer, _ofNotTaken; // its words
    int _secondsWait = 5;
    engine::Ref<engine::Button> _clickButton, _timerButton;
    engine::Ref<engine::Text> _counterText;

    BOOST_DESCRIBE_CLASS(ReconnectionPanel, (), (), (),
                         (_ofNoAnswer, _ofNotTaken, _secondsWait, _clickButton, _timerButton, _counterText))
};

}
