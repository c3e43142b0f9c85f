#include "features/blackjack/input/PressTask.hpp"

#include "engine/tasks/Together.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> PressTask::CheckTimeTask() {
    _cts.Cancel();
    _cts = {};
    const CancellationToken token = _cts.Token();
    const double start = FrameLoop::Current().RealTime(); // taps may hurry the game meanwhile
    float elapsed = 0;
    while (elapsed < _requiredTime) {
        _taskProgress.SetValue(elapsed / _requiredTime);
        const bool isLetGo = co_await WasCancelled(NextFrame(token));
        elapsed = float(FrameLoop::Current().RealTime() - start);
        if (isLetGo) {
            _clickPressTime = elapsed;
            _taskProgress.SetValue(-1);
            _taskFinished.SetValue(false);
            co_return;
        }
    }
    _taskProgress.SetValue(1);
    _taskFinished.SetValue(true);
}

}
