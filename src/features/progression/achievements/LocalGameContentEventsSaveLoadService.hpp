#pragma once

#include "engine/time/DateTime.hpp"
#include "features/progression/ILocalGameContentEventsSaveLoadService.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

// The player's own seven days of achievements. They are kept for ever, since he gets them once.
struct LocalAchievementSaveData {
    engine::DateTime StartDateTime, EndDateTime;

    bool Contains(engine::DateTime day) const { return StartDateTime <= day && day < EndDateTime; }
};
BOOST_DESCRIBE_STRUCT(LocalAchievementSaveData, (), (StartDateTime, EndDateTime))

struct LocalGameContentEventsGlobalSaveData {
    // None before the first start.
    std::optional<Progression::LocalAchievementSaveData> LocalAchievementSaveData;
    // Runs of the calendar.
    std::vector<std::string> EventIdsToSkip;
    // Begun before the other, under a date from which the player's clock has gone back.
    std::optional<Progression::LocalAchievementSaveData> EarlierWeek;
};
BOOST_DESCRIBE_STRUCT(LocalGameContentEventsGlobalSaveData, (),
                      (LocalAchievementSaveData, EventIdsToSkip, EarlierWeek))

class LocalGameContentEventsSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<LocalGameContentEventsGlobalSaveData>,
      public ILocalGameContentEventsSaveLoadService {
public:
    LocalGameContentEventsSaveLoadService() : SaveLoadServiceBase("Event", "LocalAchievements") {}
};

}
