#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Player {

// The pictures that a player can choose from. A profile keeps the place in this list; the first is everyone's
// at the beginning.
struct PlayerProfileIconsConfig {
    static constexpr const char* FileName = "player/PlayerProfileIconsConfig";

    engine::TemplateHandle SelectIconActor;
    std::vector<engine::SpriteHandle> PlayerProfileIcons;

    int GetPlayerIconsCount() const { return int(PlayerProfileIcons.size()); }
    // The first one's for an index that isn't in the list any more.
    engine::SpriteHandle GetIcon(int index) const {
        const bool isListed = index >= 0 && index < GetPlayerIconsCount();
        return PlayerProfileIcons.at(isListed ? std::size_t(index) : 0);
    }
};
BOOST_DESCRIBE_STRUCT(PlayerProfileIconsConfig, (), (SelectIconActor, PlayerProfileIcons))

}
