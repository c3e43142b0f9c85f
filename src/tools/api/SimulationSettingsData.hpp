/*
 * Holds balances, bet, biome, tournament points and the chosen strategies in one log entry, so
 * that two moments of a run can be compared field by field. The plain numbers start at 0.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "tools/api/AchievementsStrategyType.hpp"
#include "tools/api/BuildMetaStrategyType.hpp"
#include "tools/api/MiniSlotStrategyType.hpp"
#include "tools/api/PlinkoStrategyType.hpp"
#include "tools/api/SimulationLogData.hpp"

#include <cstdint>
#include <optional>

namespace Tools {

// What a run began or ended with.
struct SimulationSettingsData : SimulationLogData {
    std::int64_t LuckyPoints = 0;
    std::int64_t Energy = 0;
    std::int64_t Money = 0;
    std::int64_t Bet = 0;
    // None while no Plinko event runs.
    std::optional<std::int64_t> Plinko;
    int Biome = 0;
    std::int64_t Shields = 0;
    std::int64_t Crowns = 0;
    // This field and the next three hide the types they are named after, hence the Tools:: in
    // front. Empty braces give 0, which is None in each of these enums.
    Tools::BuildMetaStrategyType BuildMetaStrategyType{};
    Tools::MiniSlotStrategyType MiniSlotStrategyType{};
    Tools::PlinkoStrategyType PlinkoStrategyType{};
    Tools::AchievementsStrategyType AchievementsStrategyType{};
    int TournamentPoints = 0;
};
// A new field has to be listed here too, or reflection passes over it.
BOOST_DESCRIBE_STRUCT(SimulationSettingsData, (SimulationLogData),
                      (LuckyPoints, Energy, Money, Bet, Plinko, Biome, Shields, Crowns, BuildMetaStrategyType,
                       MiniSlotStrategyType, PlinkoStrategyType, AchievementsStrategyType, TournamentPoints))

}
