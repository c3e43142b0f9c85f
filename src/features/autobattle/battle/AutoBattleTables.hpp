#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/minigames/bets/BetSteps.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::AutoBattle {

struct AutoBattleDefinitionData : GlobalEvents::DefinitionData {
    std::string BattlerType;
    std::int64_t ReachToOpenAutoBattle = 0; // folded hands, each counted with its bet
};
BOOST_DESCRIBE_STRUCT(AutoBattleDefinitionData, (GlobalEvents::DefinitionData),
                      (BattlerType, ReachToOpenAutoBattle))

class AutoBattleDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<AutoBattleDefinitionData> {
public:
    static constexpr const char* TableName = "Battler.Battler";
    explicit AutoBattleDefinitionContainer(std::vector<AutoBattleDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&AutoBattleDefinitionData::ID, std::move(rows))) {}
};

// Where a run is fought, and by which rows of the two tables below.
struct AutoBattleLocationNetworkData {
    std::string BattlerType;
    std::string BattlerID;
    int NumberLocation = 0;
    std::string NameLocation;
    std::string MonstersRewards;
};
BOOST_DESCRIBE_STRUCT(AutoBattleLocationNetworkData, (),
                      (BattlerType, BattlerID, NumberLocation, NameLocation, MonstersRewards))

class AutoBattleLocationNetworkContainer final
    : public Balance::TableContainer<AutoBattleLocationNetworkData> {
public:
    static constexpr const char* TableName = "Battler.BattlerType";
    using TableContainer::TableContainer;
    // An empty one without such a row.
    AutoBattleLocationNetworkData Get(const std::string& battlerID, int numberLocation) const;
};

// One monster of a level.
struct AutoBattleEnemiesNetworkData {
    std::string MonstersReward;
    std::string MonstersLocation;
    int Level = 0; // from 1 on
    int Position = 0;
    std::string MonsterName;
    int BaseHealth = 0;
    int AttackTargets = 0; // card slots that an attack blocks
    int ActivateRange = 0; // the damage after which it attacks
};
BOOST_DESCRIBE_STRUCT(AutoBattleEnemiesNetworkData, (),
                      (MonstersReward, MonstersLocation, Level, Position, MonsterName, BaseHealth,
                       AttackTargets, ActivateRange))

class AutoBattleEnemiesNetworkContainer final : public Balance::TableContainer<AutoBattleEnemiesNetworkData> {
public:
    static constexpr const char* TableName = "Battler.Monsters";
    using TableContainer::TableContainer;
    std::vector<AutoBattleEnemiesNetworkData> GetEnemiesByLevel(const AutoBattleLocationNetworkData& location,
                                                                int level) const;
};

// Shown at once, one of several boxes, or multiplied by a wheel.
enum class AutoBattleLevelCompleteType { Default = 1, ChooseReward = 2, FortuneWheel = 3 };
BOOST_DESCRIBE_ENUM(AutoBattleLevelCompleteType, Default, ChooseReward, FortuneWheel)

struct AutoBattleRewardsLevelCompleteData {
    std::string MonstersReward;
    std::string MonstersLocation;
    int Level = 0;
    Rewards::MainRewardType RewardType{};
    std::string RewardAmount;
    AutoBattleLevelCompleteType LevelCompleteType{};
};
BOOST_DESCRIBE_STRUCT(AutoBattleRewardsLevelCompleteData, (),
                      (MonstersReward, MonstersLocation, Level, RewardType, RewardAmount, LevelCompleteType))

class AutoBattleGoogleSheetsDatasLevelCompleteNetworkContainer final
    : public Balance::TableContainer<AutoBattleRewardsLevelCompleteData> {
public:
    static constexpr const char* TableName = "Battler.RewardsLevelComplete";
    using TableContainer::TableContainer;
    std::vector<AutoBattleRewardsLevelCompleteData> GetByLevel(const AutoBattleLocationNetworkData& location,
                                                               int level) const;
};

class AutoBattleMultipliersContainer final : public MiniGames::BetSteps {
public:
    static constexpr const char* TableName = "Battler.BattlerMultipliers";
    using BetSteps::BetSteps;
};

}
