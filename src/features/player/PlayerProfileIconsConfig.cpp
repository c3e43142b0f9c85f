#include "features/player/PlayerProfileIconsConfig.hpp"

#include "engine/tasks/Together.hpp"

namespace Features::Player {

using namespace engine;

SpriteHandle PlayerProfileIconsConfig::GetIcon(int index) const {
    const bool isListed = index >= 0 && index < GetPlayerIconsCount();
    return PlayerProfileIconContainers.at(isListed ? std::size_t(index) : 0).Get();
}

Task<> PlayerProfileIconsConfig::LoadAllAssets(Boot::IAddressableLoadService& loadService,
                                               CancellationToken token) const {
    std::vector<Task<>> loads{SelectIconActor.Load(loadService, token)};
    for (const auto& icon : PlayerProfileIconContainers)
        loads.push_back(icon.Load(loadService, token));
    return WhenAll(std::move(loads));
}

}
