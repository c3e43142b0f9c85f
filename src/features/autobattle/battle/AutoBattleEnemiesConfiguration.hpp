#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Reflection.hpp"

#include <algorithm>
#include <stdexcept>

namespace Features::AutoBattle {

// Defenders draw all damage while one of them lives; attackers gather rage from what they take; money enemies
// only hold treasure.
enum class AutoBattleEnemyType { Defender = 0, Attacker = 1, Money = 2 };
BOOST_DESCRIBE_ENUM(AutoBattleEnemyType, Defender, Attacker, Money)

// Card slots one after the other, several at once, or more monsters.
enum class ScenarioAttackType { None = 0, Queue = 1, Splash = 2, Reproduction = 3 };
BOOST_DESCRIBE_ENUM(ScenarioAttackType, None, Queue, Splash, Reproduction)

// How an attacker gets at the card slots.
enum class AutoBattleAttackMove { Jump, Fly, Shoot, Distance };
BOOST_DESCRIBE_ENUM(AutoBattleAttackMove, Jump, Fly, Shoot, Distance)

struct AutoBattleSummonEnemyData {
    std::string MonsterName;
    std::int64_t Health = 0;
};
BOOST_DESCRIBE_STRUCT(AutoBattleSummonEnemyData, (), (MonsterName, Health))

// One kind of monster.
struct AutoBattleEnemyConfiguration {
    std::string Name;
    AutoBattleEnemyType Type{};
    ScenarioAttackType AttackType{};
    AutoBattleAttackMove AttackMove{};
    std::vector<AutoBattleSummonEnemyData> SummonEnemyData;
    engine::SpriteHandle Picture;
    float Height = 240;    // on the screen, in units, for one in the back row
    float Hover = 0;       // above its place
    float IdleSeconds = 1; // of a breath
};
BOOST_DESCRIBE_STRUCT(AutoBattleEnemyConfiguration, (),
                      (Name, Type, AttackType, AttackMove, SummonEnemyData, Picture, Height, Hover,
                       IdleSeconds))

struct AutoBattleEnemiesConfiguration {
    static constexpr const char* FileName = "autobattle/Enemies";

    std::vector<AutoBattleEnemyConfiguration> Enemies;

    // None for a name without a monster.
    const AutoBattleEnemyConfiguration* Find(const std::string& enemyName) const {
        const auto row = std::ranges::find(Enemies, enemyName, &AutoBattleEnemyConfiguration::Name);
        return row == Enemies.end() ? nullptr : &*row;
    }
    const AutoBattleEnemyConfiguration& GetAutoBattleEnemyConfiguration(const std::string& enemyName) const {
        if (const auto* row = Find(enemyName))
            return *row;
        throw std::invalid_argument("There is no monster " + enemyName);
    }
};
BOOST_DESCRIBE_STRUCT(AutoBattleEnemiesConfiguration, (), (Enemies))

}
