#pragma once

#include "engine/time/DateTime.hpp"
#include "features/progression/IRewardCalendarNakamaSaveLoadService.hpp"
#include "features/progression/RewardCalendarDays.hpp"
#include "features/progression/RewardCalendarInGameData.hpp"

namespace Features::Progression {

struct RewardCalendarSaveData {
    int DaysCount = 0;          // played in this month of the calendar
    int DaysStreak = 0;         // without a gap
    engine::DateTime LastLogin; // the last day that was counted; unset before the first
    engine::DateTime LastSeen;  // the last day that began while he played, counted or not
    int Kingdom = 0;            // for which the gifts are meant; 0 in older records
    RewardCalendarDays DailyRewardInGameData, MonthlyRewardInGameData;
};
BOOST_DESCRIBE_STRUCT(RewardCalendarSaveData, (),
                      (DaysCount, DaysStreak, LastLogin, LastSeen, Kingdom, DailyRewardInGameData,
                       MonthlyRewardInGameData))

struct RewardCalendarStorageData {
    Progression::RewardCalendarSaveData RewardCalendarSaveData;
};
BOOST_DESCRIBE_STRUCT(RewardCalendarStorageData, (), (RewardCalendarSaveData))

class RewardCalendarNakamaSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<RewardCalendarStorageData>,
      public IRewardCalendarNakamaSaveLoadService {
public:
    RewardCalendarNakamaSaveLoadService() : SaveLoadServiceBase("RewardCalendarSaveData", "RewardCalendar") {}
};

}
