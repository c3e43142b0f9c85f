#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"

namespace Rewards {

// Keeps rewards on the screen until the player taps, or has had the time to see them.
class RewardsViewTimerMonoComponent final : public engine::Component {
public:
    // Never ends as cancelled.
    engine::Task<> Play();
    // Until he taps, however long that takes.
    engine::Task<> WaitForTap();
    void Hide();
    // Hides too. A box stands where the hint would be.
    void MakeRoomForBox();
    // Ends the wait.
    void OnButtonClick() { _cts.Cancel(); }

    void OnDestroyed() override { _cts.Cancel(); }

private:
    engine::Task<> CountDown(engine::CancellationToken token);
    void Shrink();

    float _timeToEnableButton = 0.5f; // seconds until a tap counts
    float _time = 4;                  // and how long there is then
    engine::Ref<engine::Image> _circleImage;
    float _minSize = 0, _maxSize = 400; // its width at the end and at the beginning
    engine::Ref<engine::Text> _text;
    engine::Vector2 _textBelowBox;
    // There only while a tap ends the wait.
    engine::Ref<engine::Button> _button;
    engine::CancellationSource _cts;

    BOOST_DESCRIBE_CLASS(RewardsViewTimerMonoComponent, (), (), (),
                         (_timeToEnableButton, _time, _circleImage, _minSize, _maxSize, _text, _textBelowBox,
                          _button))
};

}
