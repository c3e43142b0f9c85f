#pragma once

#include "features/progression/IQuestService.hpp"
#include "tools/api/AchievementsStrategyType.hpp"
#include "tools/api/BuildMetaStrategyType.hpp"
#include "tools/api/MiniSlotStrategyType.hpp"
#include "tools/api/PlinkoStrategyType.hpp"

#include <map>

namespace Tools {

// How simulated runs begin, how many there are, and when they leave the table for other modes.
struct GameSimulatorConfig {
    static constexpr const char* FileName = "tools/GameSimulator";

    int StartLuckyPoints = 0;
    int StartEnergy = 0;
    int StartMoney = 0;
    int StartBet = 1;
    int StartPlinko = 0;
    int StartShields = 0;
    int StartCrowns = 0;
    int SimulationsCount = 1;
    // A run goes on with what the player has, and nothing of the start holds.
    bool KeepsProgress = false;
    int StartBiomeNumber = 1;
    Tools::BuildMetaStrategyType BuildMetaStrategyType{};
    Tools::MiniSlotStrategyType MiniSlotStrategyType{};
    Tools::PlinkoStrategyType PlinkoStrategyType{};
    Tools::AchievementsStrategyType AchievementsStrategyType{};
    int AchievementsStartDay = 1;
    std::map<Features::Progression::QuestType, int> AchievementsSetup;
    int StartEventProgressPoints = 0;
    int StartTournamentPoints = 0;
};
BOOST_DESCRIBE_STRUCT(GameSimulatorConfig, (),
                      (StartLuckyPoints, StartEnergy, StartMoney, StartBet, StartPlinko, StartShields,
                       StartCrowns, SimulationsCount, KeepsProgress, StartBiomeNumber, BuildMetaStrategyType,
                       MiniSlotStrategyType, PlinkoStrategyType, AchievementsStrategyType,
                       AchievementsStartDay, AchievementsSetup, StartEventProgressPoints,
                       StartTournamentPoints))

}
