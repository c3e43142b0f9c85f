#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Vector.hpp"

namespace Features::AutoBattle {

struct AutoBattleLevelData {
    engine::SpriteHandle Ground, Plant;
    engine::SpriteHandle PlaceHolderSprite; // the look of the card slots
};
BOOST_DESCRIBE_STRUCT(AutoBattleLevelData, (), (Ground, Plant, PlaceHolderSprite))

// Where a monster stands on the screen, and how large those are that stand there.
struct AutoBattleEnemyRoot {
    engine::Vector2 Feet;
    float Scale = 1;
};
BOOST_DESCRIBE_STRUCT(AutoBattleEnemyRoot, (), (Feet, Scale))

struct AutoBattleLevelConfiguration {
    static constexpr const char* FileName = "autobattle/Levels";

    std::vector<AutoBattleLevelData> Levels; // in the order in which they are fought
    std::vector<AutoBattleEnemyRoot> EnemiesRoots;
};
BOOST_DESCRIBE_STRUCT(AutoBattleLevelConfiguration, (), (Levels, EnemiesRoots))

}
