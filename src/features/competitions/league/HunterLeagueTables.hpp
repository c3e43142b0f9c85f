/*
 * Defines the league's balance tables and the rows they hold. A definition row carries ids, and
 * quest and offer rows carry the id of the list they belong to, so one table can hold the lists of
 * several leagues. Quest and offer rows are also copied into the player's record, so a run that
 * has begun keeps its goals and prices when the tables change.
 */
#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Competitions {

struct HunterLeagueDefinitionData : GlobalEvents::DefinitionData {
    std::string QuestId;
    std::string ShopId;
    std::string DucksId;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueDefinitionData, (GlobalEvents::DefinitionData), (QuestId, ShopId, DucksId))

class HunterLeagueDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<HunterLeagueDefinitionData> {
public:
    static constexpr const char* TableName = "HunterLeague.Definition";
    explicit HunterLeagueDefinitionContainer(std::vector<HunterLeagueDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&HunterLeagueDefinitionData::ID, std::move(rows))) {}
};

// The record stores this struct as well, so a change to its fields touches saved runs and not just
// the table.
struct HunterLeagueQuestData {
    std::string Id; // of its list
    Progression::QuestType QuestType{};
    int Goal = 0;
    Rewards::MainRewardType FirstRewardType{};
    // Kept as text, because its meaning depends on the type next to it; the two are turned into a
    // reward together when a run starts.
    std::string FirstRewardValue;
    Rewards::MainRewardType SecondRewardType{};
    std::string SecondRewardValue;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueQuestData, (),
                      (Id, QuestType, Goal, FirstRewardType, FirstRewardValue, SecondRewardType,
                       SecondRewardValue))

struct HunterLeagueShopData {
    std::string ID; // of its list
    int OrderNumber = 0;
    // Taken off the player's points when the offer is bought; a total equal to it is enough.
    int Price = 0; // points
    Rewards::MainRewardType RewardType{};
    std::string RewardValue;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueShopData, (), (ID, OrderNumber, Price, RewardType, RewardValue))

// Lists of quests or offers, each in the order of the table.
template <class RowRecord, std::string RowRecord::*ListId>
class HunterLeagueLists : public Balance::TableContainer<RowRecord> {
public:
    using Balance::TableContainer<RowRecord>::TableContainer;
    // Copies the matching rows: of rows with ids a, b, a, asking for a gives the first and the
    // third. An unknown id gives an empty list.
    std::vector<RowRecord> Get(const std::string& id) const {
        std::vector<RowRecord> list;
        std::ranges::copy_if(this->Rows(), std::back_inserter(list),
                             [&id](const RowRecord& row) { return row.*ListId == id; });
        return list;
    }
};

// The member that holds the list's id is a template argument, because it is spelled Id here and ID
// for the shop.
struct HunterLeagueQuestContainer final
    : HunterLeagueLists<HunterLeagueQuestData, &HunterLeagueQuestData::Id> {
    static constexpr const char* TableName = "HunterLeague.Quest";
    using HunterLeagueLists::HunterLeagueLists;
};

struct HunterLeagueShopContainer final : HunterLeagueLists<HunterLeagueShopData, &HunterLeagueShopData::ID> {
    static constexpr const char* TableName = "HunterLeague.Shop";
    using HunterLeagueLists::HunterLeagueLists;
};

// The points of a hunt, for each unit of the bet.
struct HunterLeagueRoyalHuntData {
    std::string Id;
    int Lose = 0; // with a miss
    int Win = 0;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueRoyalHuntData, (), (Id, Lose, Win))

class HunterLeagueRoyalHuntContainer final : public Balance::TableContainer<HunterLeagueRoyalHuntData> {
public:
    static constexpr const char* TableName = "HunterLeague.GameMode_RoyalHunt";
    explicit HunterLeagueRoyalHuntContainer(std::vector<HunterLeagueRoyalHuntData> rows)
        : TableContainer(OneOfEach(TableName, &HunterLeagueRoyalHuntData::Id, std::move(rows))) {}
    // Rows are found by id alone, and the caller gets a pointer into the table and not a copy.
    const HunterLeagueRoyalHuntData* Get(const std::string& id) const {
        return FindBy(&HunterLeagueRoyalHuntData::Id, id);
    }
};

}

namespace Foundation {

// The field QuestType is matched with a column named Quest; the other fields need no entry here.
inline constexpr ColumnName hunterLeagueQuestColumns[]{{"QuestType", "Quest"}};
// A specialization has to be declared before the first use that would instantiate the general
// template, so it stays in the header with the row type.
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Competitions::HunterLeagueQuestData>{
    hunterLeagueQuestColumns};

}
