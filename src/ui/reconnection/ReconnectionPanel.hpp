#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// Tells that the connection is lost and offers to try again.
class ReconnectionPanel final : public PanelBase {
public:
    // How long the button rests after a tap.
    int SecondsWait() const { return _secondsWait; }
    engine::Button& ClickButton() const { return *_clickButton; }
    // Stands in the button's place while it rests.
    engine::Button& TimerButton() const { return *_timerButton; }
    engine::Text& CounterText() const { return *_counterText; }

private:
    int _secondsWait = 5;
    engine::Ref<engine::Button> _clickButton, _timerButton;
    engine::Ref<engine::Text> _counterText;

    BOOST_DESCRIBE_CLASS(ReconnectionPanel, (), (), (),
                         (_secondsWait, _clickButton, _timerButton, _counterText))
};

}
