#pragma once

#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Button.hpp"
#include "tools/debug/ProgressReset.hpp"

namespace Tools {

// For a progress with which the game can't even start. It takes a second tap, soon after the first.
class DebugPanelResetProgressBySupportButtonMonoComponent final : public engine::Component {
public:
    void OnCreated() override {
        _tap = _resetButton->Clicked.Subscribe([this] { CountTap(); });
    }

private:
    void CountTap() {
        constexpr double longestPause = 1;
        const double now = engine::FrameLoop::Current().Time();
        if (now - std::exchange(_lastTap, now) <= longestPause)
            _progressReset->Run();
    }

    engine::Ref<engine::Button> _resetButton;
    double _lastTap = -1e9;
    engine::Subscription _tap;
    engine::Inject<ProgressReset> _progressReset;

    BOOST_DESCRIBE_CLASS(DebugPanelResetProgressBySupportButtonMonoComponent, (), (), (), (_resetButton))
};

}
