#pragma once

#include "balance/RowsBy.hpp"
#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Progression {

struct AchievementDefinitionData : GlobalEvents::DefinitionData {
    std::string AchievementsType;
    // Names the rewards for the medals of all quests together.
    std::string AchievementsProgressType;
};
BOOST_DESCRIBE_STRUCT(AchievementDefinitionData, (GlobalEvents::DefinitionData),
                      (AchievementsType, AchievementsProgressType))

class AchievementDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<AchievementDefinitionData> {
public:
    static constexpr const char* TableName = "Achievements.Definition";
    explicit AchievementDefinitionContainer(std::vector<Row> rows)
        : DefinitionContainer(LastOfEach(&Row::ID, std::move(rows))) {}
};

struct AchievementQuestsData {
    std::string AchievementsType;
    std::string AchievementsID; // of the definition
    int Day = 0;                // from 1 to 7
    QuestType Quest{};
    int Goal = 0;
    int MedalReward = 0;
    Rewards::MainRewardType RewardType{};
    std::string RewardAmount;
};
BOOST_DESCRIBE_STRUCT(AchievementQuestsData, (),
                      (AchievementsType, AchievementsID, Day, Quest, Goal, MedalReward, RewardType,
                       RewardAmount))

class AchievementQuestsContainer final : public Balance::TableContainer<AchievementQuestsData> {
public:
    static constexpr const char* TableName = "Achievements.Quests";
    using TableContainer::TableContainer;
    std::vector<Row> Get(const std::string& achievementsId) const {
        return Balance::RowsBy(Rows(), &Row::AchievementsID, achievementsId);
    }
};

struct AchievementProgressData {
    std::string AchievementsProgressType;
    int RewardNumber = 0;  // its place on the bar
    int RequiredScore = 0; // medals
    Rewards::MainRewardType RewardType{};
    std::string RewardCount;
};
BOOST_DESCRIBE_STRUCT(AchievementProgressData, (),
                      (AchievementsProgressType, RewardNumber, RequiredScore, RewardType, RewardCount))

class AchievementProgressContainer final : public Balance::TableContainer<AchievementProgressData> {
public:
    static constexpr const char* TableName = "Achievements.Progress";
    using TableContainer::TableContainer;
    std::vector<Row> Get(const std::string& type) const {
        return Balance::RowsBy(Rows(), &Row::AchievementsProgressType, type);
    }
};

}

namespace Foundation {
inline constexpr ColumnName achievementProgressColumns[]{{"RewardNumber", "Reward_number"},
                                                         {"RequiredScore", "Required_score"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Progression::AchievementProgressData>{
    achievementProgressColumns};
}
