#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/minigames/bets/BetSteps.hpp"
#include "features/minislot/rules/MiniSlotReward.hpp"

namespace Features::MiniSlot {

struct MiniSlotDefinitionData : GlobalEvents::DefinitionData {};
BOOST_DESCRIBE_STRUCT(MiniSlotDefinitionData, (GlobalEvents::DefinitionData), ())

class MiniSlotDefinitionContainer final : public GlobalEvents::DefinitionContainer<MiniSlotDefinitionData> {
public:
    static constexpr const char* TableName = "MiniSlot.Definition";
    explicit MiniSlotDefinitionContainer(std::vector<MiniSlotDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&MiniSlotDefinitionData::ID, std::move(rows))) {}
};

class MiniSlotMultipliersContainer final : public MiniGames::BetSteps {
public:
    static constexpr const char* TableName = "MiniSlot.Multipliers";
    using BetSteps::BetSteps;
};

// How likely a symbol is.
struct MiniSlotRewardProbabilitiesData {
    bool HasLucky = false;
    MiniSlotRewardType RewardType{};
    float Probabilities = 0; // beside those of the others
};
BOOST_DESCRIBE_STRUCT(MiniSlotRewardProbabilitiesData, (), (HasLucky, RewardType, Probabilities))

class MiniSlotProbabilitiesDataContainer final
    : public Balance::TableContainer<MiniSlotRewardProbabilitiesData> {
public:
    static constexpr const char* TableName = "MiniSlot.Probabilities";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    // In hundredths; 0 for a symbol without a row.
    int GetProbabilityByRewardType(bool hasLucky, MiniSlotRewardType type) const;
};

// A symbol that the reel has from this kingdom on, and what it pays.
struct MiniSlotRewardsData {
    int KingdomLevel = 0;
    MiniSlotRewardType TypeReward{};
    std::int64_t CountReward = 0;
};
BOOST_DESCRIBE_STRUCT(MiniSlotRewardsData, (), (KingdomLevel, TypeReward, CountReward))

class MiniSlotRewardsDataContainer final : public Balance::TableContainer<MiniSlotRewardsData> {
public:
    static constexpr const char* TableName = "MiniSlot.Rewards";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    std::vector<MiniSlotRewardsData> Get(int kingdomLevel) const;
    // 0 for a symbol without a row.
    std::int64_t CountOf(int kingdomLevel, MiniSlotRewardType type) const;
};

// All that the machine needs, for as long as its run lasts.
struct MiniSlotTables {
    const MiniSlotMultipliersContainer* Multipliers = nullptr;
    const MiniSlotProbabilitiesDataContainer* Probabilities = nullptr;
    const MiniSlotRewardsDataContainer* Rewards = nullptr;
};

}
