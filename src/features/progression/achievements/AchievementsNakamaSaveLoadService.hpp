#pragma once

#include "features/globalevents/GameContentEntityNotifyData.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"
#include "features/progression/AchievementProgressRewardModel.hpp"
#include "features/progression/AchievementQuestModel.hpp"

#include <map>

namespace Features::Progression {

using SharedQuest = std::shared_ptr<AchievementQuestModel>;
using SharedProgressReward = std::shared_ptr<AchievementProgressRewardModel>;

struct AchievementsSaveData {
    std::string ID; // of the run that it belongs to
    std::map<int, std::vector<SharedQuest>> AchievementsDataByDay;
    int Score = 0; // medals
    std::vector<SharedProgressReward> AchievementProgressRewards;
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
};
BOOST_DESCRIBE_STRUCT(AchievementsSaveData, (),
                      (ID, AchievementsDataByDay, Score, AchievementProgressRewards,
                       GameContentEntityNotifyData))

struct AchievementsStorageData {
    Progression::AchievementsSaveData AchievementsSaveData;
};
BOOST_DESCRIBE_STRUCT(AchievementsStorageData, (), (AchievementsSaveData))

class AchievementsNakamaSaveLoadService final
    : public GlobalEvents::RunSaveLoadService<AchievementsStorageData> {
public:
    AchievementsNakamaSaveLoadService() : RunSaveLoadService("Event", "Achievements") {}
};

}
