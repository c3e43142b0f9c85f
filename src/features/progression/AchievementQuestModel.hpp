#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Features::Progression {

// One quest of one day.
struct AchievementQuestModel {
    std::string Description;
    int Goal = 0;
    int CurrentProgress = 0;
    // A medal, then the second reward.
    Rewards::RewardsList Rewards;
    bool IsOpened = false;
    bool IsCompleted = false;
    bool IsReceived = false;
    std::string ID;
    int Day = 0;
    QuestType Type{};
    // Not saved.
    engine::SpriteHandle Icon;
};
BOOST_DESCRIBE_STRUCT(AchievementQuestModel, (),
                      (Description, Goal, CurrentProgress, Rewards, IsOpened, IsCompleted, IsReceived, ID,
                       Day, Type))

}
