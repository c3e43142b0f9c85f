#include "ui/components/AnimationMonoComponent.hpp"

#include "engine/tasks/Together.hpp"

namespace Ui {

using namespace engine;

Task<> AnimationMonoComponent::PlayAnimation(ClipHandle clip, CancellationToken cancellationToken) {
    co_await WasCancelled(_animation->PlayToEnd(std::move(clip), std::move(cancellationToken)));
}

}
