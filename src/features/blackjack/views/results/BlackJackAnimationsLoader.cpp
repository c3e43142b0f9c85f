#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackAnimationsLoader::WarmUp(CancellationToken token) {
    for (const auto& [name, animation] : _blackJackAnimationsConfig->Animations) {
        SceneObject& place = *_sceneService->GameSceneComponentsProvider().AnimationTargets.at(name);
        auto& player = animation.Instantiate<ClipPlayer>(place, _container);
        player.Holder().SetActive(false);
        _animations.emplace(name, player);
        co_await NextFrame(token); // one a frame, so that the loading screen keeps moving
    }
}

}
