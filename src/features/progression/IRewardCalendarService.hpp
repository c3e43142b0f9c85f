#pragma once

#include "engine/tasks/Task.hpp"
#include "features/progression/RewardCalendarDays.hpp"

namespace Features::Progression {

// Rewards each day on which the player comes back.
class IRewardCalendarService {
public:
    virtual ~IRewardCalendarService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual const RewardCalendarDays& DailyRewardInGameData() const = 0;
    virtual int DaysCount() const = 0;
    virtual const RewardCalendarDays& MonthlyRewardInGameData() const = 0;
    virtual int DayStreak() const = 0;
    virtual engine::Task<> IncrementDayForce() = 0;
    virtual engine::Task<> Save() = 0;
    virtual engine::Task<> ApplyCurrentDayRewards() = 0;
    virtual void SkipDayForce() = 0;
    virtual bool AnyRewardExist() const = 0;
    virtual bool MonthRewardReadyToClaim() const = 0;
    // The CallId under which today's monthly reward is queued.
    virtual std::string MonthlyClaim() const = 0;
    virtual engine::Task<> AddScenarioToBlackJack() = 0;
};

}
