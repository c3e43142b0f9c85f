/*
 * Declares the asynchronous steps that play a gift box and hand over the reward of a day or a
 * month.
 */
#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/GiftType.hpp"

#include <memory>

namespace Features::Progression {

struct RewardCalendarInGameData;

// Gives out the calendar's rewards in their boxes.
class IRewardCalendarGiveoutStorage {
public:
    virtual ~IRewardCalendarGiveoutStorage() = default;
    virtual engine::Task<> PlayRewardsGiveout(Rewards::GiftType giftBoxType) = 0;
    // Shared ownership keeps the data alive while the task waits.
    virtual engine::Task<> ApplyDailyReward(std::shared_ptr<RewardCalendarInGameData> data) = 0;
    virtual engine::Task<> ApplyMonthlyReward(std::shared_ptr<RewardCalendarInGameData> data) = 0;
};

}
