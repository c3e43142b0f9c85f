#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"

#include "boot/modes/GameModes.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackAnimationsLoader::WarmUp(CancellationToken) {
    const auto& places = _sceneService->GameSceneComponentsProvider();
    for (const auto& [name, animation] : _blackJackAnimationsConfig->Animations)
        _animations.emplace(name, Ready(animation, *places.AnimationTargets.at(name)));
    for (const auto& [loadState, mode] : Boot::GameModes::All())
        if (mode.Announcement)
            _titles.emplace(mode.Game,
                            Ready(TemplateHandle(mode.Announcement->Title), *places.ModeTitlesRoot));
    return {};
}

ClipPlayer& BlackJackAnimationsLoader::Ready(const TemplateHandle& animation, SceneObject& place) const {
    auto& player = animation.Instantiate<ClipPlayer>(place, _container);
    player.Holder().SetActive(false);
    return player;
}

}
