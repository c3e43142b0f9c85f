#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <algorithm>

namespace Features::EventBar {

struct EventBarDefinitionData : GlobalEvents::DefinitionData {
    // The ladder that the run pays.
    std::string EventBarRewardType;
};
BOOST_DESCRIBE_STRUCT(EventBarDefinitionData, (GlobalEvents::DefinitionData), (EventBarRewardType))

class EventBarDefinitionContainer final : public GlobalEvents::DefinitionContainer<EventBarDefinitionData> {
public:
    static constexpr const char* TableName = "EventBarTable.Definition";
    explicit EventBarDefinitionContainer(std::vector<EventBarDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&EventBarDefinitionData::ID, std::move(rows))) {}
};

// One step of a ladder.
struct EventBarRewardsData {
    std::string EventBarRewardType;
    // For designers: the steps follow each other as their rows do.
    int Id = 0;
    // Before the run's multiplier.
    int PointsRequired = 0;
    Rewards::MainRewardType MainRewardType{};
    std::string MainRewardCount;
    Rewards::MainRewardType BonusRewardType{};
    std::string BonusRewardCount;
};
BOOST_DESCRIBE_STRUCT(EventBarRewardsData, (),
                      (EventBarRewardType, Id, PointsRequired, MainRewardType, MainRewardCount,
                       BonusRewardType, BonusRewardCount))

class EventBarRewardsContainer final : public Balance::TableContainer<EventBarRewardsData> {
public:
    static constexpr const char* TableName = "EventBarTable.Rewards";
    using TableContainer::TableContainer;
    std::vector<EventBarRewardsData> Get(const std::string& eventBarRewardType) const {
        std::vector<EventBarRewardsData> ladder;
        std::ranges::copy_if(Rows(), std::back_inserter(ladder), [&](const EventBarRewardsData& row) {
            return row.EventBarRewardType == eventBarRewardType;
        });
        return ladder;
    }
};

}

namespace Foundation {
inline constexpr ColumnName eventBarRewardsColumns[]{{"PointsRequired", "Rewards"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::EventBar::EventBarRewardsData>{
    eventBarRewardsColumns};
}
