/*
 * Plays a clip with the speed from the proxy and then waits for the clip's length; in a simulation
 * it does neither.
 */
#include "ui/covers/LoadingScreen.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Ui {

using namespace engine;

Task<> LoadingScreen::WaitAnimation(ClipHandle clip) {
    if (_gameSimulatorService->IsSimulation())
        co_return;
    _animation->SetSpeed(clip, _gameSpeedProxy->SpeedDivider());
    _animation->Play(clip);
    co_await Seconds(clip->Length);
}

}
