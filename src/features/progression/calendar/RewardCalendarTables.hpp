#pragma once

#include "balance/TableContainer.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Progression {

// The days of the calendar that give something, each by one of several packs.
struct RewardCalendarPacksData {
    int Day = 0;
    std::vector<std::string> AvailablePacks;
};
BOOST_DESCRIBE_STRUCT(RewardCalendarPacksData, (), (Day, AvailablePacks))

class RewardCalendarPacksContainer final : public Balance::TableContainer<RewardCalendarPacksData> {
public:
    static constexpr const char* Daily = "DailyRewards.DaysDefinition";
    static constexpr const char* Monthly = "DailyRewards.MonthDefinition";
    explicit RewardCalendarPacksContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach("DailyRewards", &Row::Day, std::move(rows))) {}
};

// What a pack holds.
struct RewardCalendarDefinitionsData {
    std::string Id;
    Rewards::MainRewardType Type_1{};
    std::string Value_1;
    Rewards::MainRewardType Type_2{};
    std::string Value_2;
    Rewards::MainRewardType Type_3{};
    std::string Value_3;
};
BOOST_DESCRIBE_STRUCT(RewardCalendarDefinitionsData, (),
                      (Id, Type_1, Value_1, Type_2, Value_2, Type_3, Value_3))

class RewardCalendarDefinitionsContainer final
    : public Balance::TableContainer<RewardCalendarDefinitionsData> {
public:
    static constexpr const char* TableName = "DailyRewards.RewardsDefinition";
    explicit RewardCalendarDefinitionsContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::Id, std::move(rows))) {}
    const RewardCalendarDefinitionsData* Get(const std::string& id) const {
        return FindBy(&RewardCalendarDefinitionsData::Id, id);
    }
};

}
