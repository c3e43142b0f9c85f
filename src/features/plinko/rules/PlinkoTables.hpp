#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <string>
#include <vector>

namespace Features::Plinko {

// The stages of a run: each has its own prizes.
enum class PlinkoBalanceType : std::int32_t { Start, NG1 };
BOOST_DESCRIBE_ENUM(PlinkoBalanceType, Start, NG1)

// The bumpers that do something when they were hit often enough.
enum class PlinkoBoostType : std::int32_t { Elevator, R_Boost, L_Boost };
BOOST_DESCRIBE_ENUM(PlinkoBoostType, Elevator, R_Boost, L_Boost)

// A run of the event. Its type names its rows in the other tables.
struct PlinkoDefinitionData : GlobalEvents::DefinitionData {
    std::string PlinkoType;
};
BOOST_DESCRIBE_STRUCT(PlinkoDefinitionData, (GlobalEvents::DefinitionData), (PlinkoType))

class PlinkoDefinitionContainer final : public GlobalEvents::DefinitionContainer<PlinkoDefinitionData> {
public:
    static constexpr const char* TableName = "Plinko.Definition";
    explicit PlinkoDefinitionContainer(std::vector<PlinkoDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&PlinkoDefinitionData::ID, std::move(rows))) {}
};

// A step of the bet: so many balls a drop, for players who have as many as the threshold.
struct PlinkoMultipliersData {
    int Threshold = 0;
    int Multiplier = 1;
};
BOOST_DESCRIBE_STRUCT(PlinkoMultipliersData, (), (Threshold, Multiplier))

class PlinkoMultipliersContainer final : public Balance::TableContainer<PlinkoMultipliersData> {
public:
    static constexpr const char* TableName = "Plinko.PlinkoMultipliers";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;

    // The next step, or the first one again when the balls don't reach further.
    int StepUp(int step, std::int64_t balls) const;
    // The step itself while the balls pay it, otherwise the highest one that they reach and pay. Without such
    // a step it is the lowest that they reach.
    int Fit(int step, std::int64_t balls) const;
    int HighestFor(std::int64_t balls) const;
};

// The tickets of each bucket, from left to right.
struct PlinkoTicketsData {
    int AmountTickets = 0;
};
BOOST_DESCRIBE_STRUCT(PlinkoTicketsData, (), (AmountTickets))

class PlinkoTicketsContainer final : public Balance::TableContainer<PlinkoTicketsData> {
public:
    static constexpr const char* TableName = "Plinko.PlinkoTickets";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    // Buckets behind the last row have as many as that.
    int Of(int bucket) const;
};

// A prize on the way of one stage.
struct PlinkoNetworkProgressRewardData {
    std::string PlinkoType;
    Plinko::PlinkoBalanceType PlinkoBalanceType{};
    std::string PlinkoID; // of the run's definition
    int RequiredScore = 0;
    Rewards::MainRewardType RewardType{};
    std::string RewardAmount;
};
BOOST_DESCRIBE_STRUCT(PlinkoNetworkProgressRewardData, (),
                      (PlinkoType, PlinkoBalanceType, PlinkoID, RequiredScore, RewardType, RewardAmount))

class PlinkoProgressContainer final : public Balance::TableContainer<PlinkoNetworkProgressRewardData> {
public:
    static constexpr const char* TableName = "Plinko.PlinkoProgressRewards";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    std::vector<PlinkoNetworkProgressRewardData> Get(const PlinkoDefinitionData& run,
                                                     PlinkoBalanceType stage) const;
};

// What a bumper needs and gives.
struct PlinkoBoostData {
    std::string PlinkoType;
    PlinkoBoostType BoostType{};
    int CountActivation = 1; // hits with one ball a drop
    int TicketsAmount = 0;   // for each hit and ball
    int BonusTickets = 0;    // more for each hit while its bonus runs
};
BOOST_DESCRIBE_STRUCT(PlinkoBoostData, (),
                      (PlinkoType, BoostType, CountActivation, TicketsAmount, BonusTickets))

class PlinkoBoostContainer final : public Balance::TableContainer<PlinkoBoostData> {
public:
    static constexpr const char* TableName = "Plinko.BoostType";
    static constexpr bool MayBeEmpty = false;
    explicit PlinkoBoostContainer(std::vector<Row> rows);
    // The row that fits best.
    const PlinkoBoostData& Get(const std::string& plinkoType, PlinkoBoostType bumper) const;
};

// One of the things that the small bumpers give in turn, with the amounts of which one is drawn each time.
struct PlinkoBoostRewardData {
    std::string PlinkoType;
    Rewards::MainRewardType BoostRewardType{};
    std::vector<int> RewardsAmount;
};
BOOST_DESCRIBE_STRUCT(PlinkoBoostRewardData, (), (PlinkoType, BoostRewardType, RewardsAmount))

class PlinkoBoostRewardContainer final : public Balance::TableContainer<PlinkoBoostRewardData> {
public:
    static constexpr const char* TableName = "Plinko.BoostRewardType";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    std::vector<PlinkoBoostRewardData> Get(const std::string& plinkoType) const;
};

// All that a run needs; none of them is missing once it has begun.
struct PlinkoTables {
    const PlinkoMultipliersContainer* Multipliers = nullptr;
    const PlinkoTicketsContainer* Tickets = nullptr;
    const PlinkoProgressContainer* Progress = nullptr;
    const PlinkoBoostContainer* Boosts = nullptr;
    const PlinkoBoostRewardContainer* BoostRewards = nullptr;
};

}
