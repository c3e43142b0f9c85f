#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/raids/FakePlayer.hpp"

#include <vector>

namespace Features::Raids {

// Who can attack the player, be robbed by him and play against him.
struct FakePlayersConfig {
    static constexpr const char* FileName = "raids/FakePlayers";

    // An opponent's icon index is a place in this list.
    std::vector<engine::SpriteHandle> Faces;
    std::vector<FakePlayer> FakePlayers;
    // Of those who need no more than a name; they share the first faces.
    std::vector<std::string> GamerNicknames;
};
BOOST_DESCRIBE_STRUCT(FakePlayersConfig, (), (Faces, FakePlayers, GamerNicknames))

}
