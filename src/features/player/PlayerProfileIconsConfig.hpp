#pragma once

#include "boot/assets/AddressableLoadContainer.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Player {

// The pictures that a player can choose from. A profile keeps the place in this list; the first is everyone's
// at the beginning.
struct PlayerProfileIconsConfig {
    Boot::AddressableLoadContainer<engine::TemplateHandle> SelectIconActor;
    std::vector<Boot::AddressableLoadContainer<engine::SpriteHandle>> PlayerProfileIconContainers;

    int GetPlayerIconsCount() const { return int(PlayerProfileIconContainers.size()); }
    // The first one's for an index that isn't in the list any more.
    engine::SpriteHandle GetIcon(int index) const;
    engine::Task<> LoadAllAssets(Boot::IAddressableLoadService& loadService,
                                 engine::CancellationToken token) const;
};
BOOST_DESCRIBE_STRUCT(PlayerProfileIconsConfig, (), (SelectIconActor, PlayerProfileIconContainers))

}
