#pragma once

#include "engine/tasks/Task.hpp"
#include "features/progression/IQuestService.hpp"

#include <map>
#include <vector>

namespace Features::Progression {

struct AchievementProgressData;
struct AchievementQuestsData;

// Counts seven days of quests and gives out what they earn.
class IAchievementsService {
public:
    virtual ~IAchievementsService() = default;
    virtual void Construct(std::vector<AchievementProgressData> progressData,
                           std::vector<AchievementQuestsData> questsData) = 0;
    virtual engine::Task<> Initialize(int day) = 0;
    virtual bool CanClaimReward() const = 0;
    virtual engine::Task<> ForceClaimRewards() = 0;
    virtual void ForceReset() = 0;
    virtual engine::Task<> ForceSetData(int configAchievementsStartDay,
                                        std::map<QuestType, int> configAchievementsSetup) = 0;
    virtual bool AllQuestsAndProgressDone() const = 0;
    virtual void Cleanup() = 0;
    virtual void SetNextDay() = 0;
};

}
