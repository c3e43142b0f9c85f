#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Competitions {

struct TournamentDefinitionsData : GlobalEvents::DefinitionData {
    std::string TournamentType;
    std::string TournamentProgressType;
};
BOOST_DESCRIBE_STRUCT(TournamentDefinitionsData, (GlobalEvents::DefinitionData),
                      (TournamentType, TournamentProgressType))

class TournamentDefinitionsContainer final
    : public GlobalEvents::DefinitionContainer<TournamentDefinitionsData> {
public:
    static constexpr const char* TableName = "Tournament.Tournament";
    explicit TournamentDefinitionsContainer(std::vector<TournamentDefinitionsData> rows)
        : DefinitionContainer(OneOfEach(TableName, &TournamentDefinitionsData::ID, std::move(rows))) {}
};

// How many take part, for what, and what a finished mode brings. A mode without points doesn't count.
struct TournamentTypeSettings {
    std::string TournamentType;
    int CountMembers = 0; // with the player
    std::string RewardsTable;
    int RequiredToStartScore = 0;
    int MaxTournamentCurrencyForAttack = 0;
    int MaxTournamentCurrencyForRobbery = 0;
    int MaxTournamentCurrencyForDuck = 0;
};
BOOST_DESCRIBE_STRUCT(TournamentTypeSettings, (),
                      (TournamentType, CountMembers, RewardsTable, RequiredToStartScore,
                       MaxTournamentCurrencyForAttack, MaxTournamentCurrencyForRobbery,
                       MaxTournamentCurrencyForDuck))

class TournamentTypeContainer final : public Balance::TableContainer<TournamentTypeSettings> {
public:
    static constexpr const char* TableName = "Tournament.TournamentType";
    explicit TournamentTypeContainer(std::vector<TournamentTypeSettings> rows)
        : TableContainer(OneOfEach(TableName, &TournamentTypeSettings::TournamentType, std::move(rows))) {}
    const TournamentTypeSettings* Get(const std::string& tournamentType) const {
        return FindBy(&TournamentTypeSettings::TournamentType, tournamentType);
    }
};

// The scores with which the rivals of a tournament of this size begin.
struct TournamentMembersStartScoreData {
    int MemberNumber = 0;
    int MinRangeForMaxScore = 0;
    int MaxRangeForMaxScore = 0; // never reached
    int MinScore = 0;
};
BOOST_DESCRIBE_STRUCT(TournamentMembersStartScoreData, (),
                      (MemberNumber, MinRangeForMaxScore, MaxRangeForMaxScore, MinScore))

class TournamentMembersStartScoreContainer final
    : public Balance::TableContainer<TournamentMembersStartScoreData> {
public:
    static constexpr const char* TableName = "Tournament.TournamentMemberStartScore";
    explicit TournamentMembersStartScoreContainer(std::vector<TournamentMembersStartScoreData> rows)
        : TableContainer(
              OneOfEach(TableName, &TournamentMembersStartScoreData::MemberNumber, std::move(rows))) {}
    const TournamentMembersStartScoreData* Get(int count) const {
        return FindBy(&TournamentMembersStartScoreData::MemberNumber, count);
    }
};

// How good so many percent of the rivals are: their last score, in percent of what the last reward asks for.
struct TournamentBotConfigurationData {
    std::string BotType;
    int PlayersPercent = 0;
    int MinEndScore = 0;
    int MaxEndScore = 0;
};
BOOST_DESCRIBE_STRUCT(TournamentBotConfigurationData, (), (BotType, PlayersPercent, MinEndScore, MaxEndScore))

class TournamentBotConfigurationContainer final
    : public Balance::TableContainer<TournamentBotConfigurationData> {
public:
    static constexpr const char* TableName = "Tournament.BotsConfiguration";
    explicit TournamentBotConfigurationContainer(std::vector<TournamentBotConfigurationData> rows)
        : TableContainer(OneOfEach(TableName, &TournamentBotConfigurationData::BotType, std::move(rows))) {}
};

// A reward on the way up. The last one of its group is the great prize.
struct TournamentProgressData {
    std::string TournamentProgressType;
    int RewardNumber = 0;
    int RequiredScore = 0;
    Rewards::MainRewardType MainRewardType{};
    std::string Amount;
};
BOOST_DESCRIBE_STRUCT(TournamentProgressData, (),
                      (TournamentProgressType, RewardNumber, RequiredScore, MainRewardType, Amount))

class TournamentProgressContainer final : public Balance::TableContainer<TournamentProgressData> {
public:
    static constexpr const char* TableName = "Tournament.TournamentProgressType";
    using TableContainer::TableContainer;
    std::vector<TournamentProgressData> Get(const std::string& progressType) const {
        std::vector<TournamentProgressData> rows;
        std::ranges::copy_if(Rows(), std::back_inserter(rows), [&](const TournamentProgressData& row) {
            return row.TournamentProgressType == progressType;
        });
        return rows;
    }
};

// For a place at the end.
struct TournamentMemberRewardsData {
    int MemberNumber = 0;
    std::string EnergyReward;
    std::string MoneyReward;
    Rewards::MainRewardType ChestType_1{};
    Rewards::MainRewardType ChestType_2{};
};
BOOST_DESCRIBE_STRUCT(TournamentMemberRewardsData, (),
                      (MemberNumber, EnergyReward, MoneyReward, ChestType_1, ChestType_2))

// Several tables have this form; the tournament's type names one. Those that come along with the game stand
// in for the server's.
class TournamentMemberRewardsDataContainer final
    : public Balance::TableContainer<TournamentMemberRewardsData> {
public:
    static constexpr const char* TableNames[]{"Tournament.TournamentReward_50_01",
                                              "Tournament.TournamentReward_100_01",
                                              "Tournament.TournamentReward*"};
    static constexpr bool MayBeEmpty = false;
    explicit TournamentMemberRewardsDataContainer(std::vector<TournamentMemberRewardsData> rows)
        : TableContainer(OneOfEach("Tournament.TournamentReward", &TournamentMemberRewardsData::MemberNumber,
                                   std::move(rows))) {}
    // Nothing at all for a place without a row.
    TournamentMemberRewardsData Get(int place) const {
        const auto* row = FindBy(&TournamentMemberRewardsData::MemberNumber, place);
        return row ? *row : TournamentMemberRewardsData{.MemberNumber = place};
    }
};

}

namespace Foundation {

inline constexpr ColumnName tournamentTypeColumns[]{
    {"CountMembers", "Count_members"},
    {"RewardsTable", "Rewards_table"},
    {"RequiredToStartScore", "Required_to_start_score"},
    {"MaxTournamentCurrencyForAttack", "Max_tournament_currency_for_attack"},
    {"MaxTournamentCurrencyForRobbery", "Max_tournament_currency_for_robbery"},
    {"MaxTournamentCurrencyForDuck", "Max_tournament_currency_for_duck"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Competitions::TournamentTypeSettings>{
    tournamentTypeColumns};

inline constexpr ColumnName tournamentStartScoreColumns[]{{"MemberNumber", "Member_number"}};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Competitions::TournamentMembersStartScoreData>{tournamentStartScoreColumns};

inline constexpr ColumnName tournamentBotColumns[]{{"BotType", "Type"}};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Competitions::TournamentBotConfigurationData>{tournamentBotColumns};

inline constexpr ColumnName tournamentProgressColumns[]{{"RewardNumber", "Reward_number"},
                                                        {"RequiredScore", "Required_score"},
                                                        {"MainRewardType", "RewardType"},
                                                        {"Amount", "RewardCount"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Competitions::TournamentProgressData>{
    tournamentProgressColumns};

inline constexpr ColumnName tournamentPlaceColumns[]{{"MemberNumber", "Member_number"},
                                                     {"EnergyReward", "Energy"},
                                                     {"MoneyReward", "Money"},
                                                     {"ChestType_1", "Chest_1"},
                                                     {"ChestType_2", "Chest_2"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Competitions::TournamentMemberRewardsData>{
    tournamentPlaceColumns};

}
