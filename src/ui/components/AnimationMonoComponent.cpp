#include "ui/components/AnimationMonoComponent.hpp"

#include "engine/tasks/Together.hpp"

namespace Ui {

using namespace engine;

Task<> AnimationMonoComponent::PlayAnimation(ClipHandle clip, CancellationToken cancellationToken) {
    if (_gameSimulatorService->IsSimulation())
        co_return;
    const float speed = _gameSpeedProxy->SpeedDivider();
    _animation->SetSpeed(clip, speed);
    _animation->Play(clip);
    co_await WasCancelled(Seconds(clip->Length / speed, cancellationToken));
}

}
