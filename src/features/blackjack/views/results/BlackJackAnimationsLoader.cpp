#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackAnimationsLoader::WarmUp(CancellationToken) {
    for (const auto& [name, animation] : _blackJackAnimationsConfig->Animations) {
        SceneObject& place = *_sceneService->GameSceneComponentsProvider().AnimationTargets.at(name);
        auto& player = animation.Instantiate<ClipPlayer>(place, _container);
        player.Holder().SetActive(false);
        _animations.emplace(name, player);
    }
    return {};
}

}
