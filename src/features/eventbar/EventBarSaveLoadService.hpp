#pragma once

#include "engine/time/DateTime.hpp"
#include "features/eventbar/IEventBarSaveLoadService.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::EventBar {

struct EventBarSaveData {
    // Towards the current step.
    int EventCounter = 0;
    int RewardIndex = 0;
    // All steps that were claimed in this run, on each round of the ladder.
    int ClaimsCount = 0;
};
BOOST_DESCRIBE_STRUCT(EventBarSaveData, (), (EventCounter, RewardIndex, ClaimsCount))

struct EventBarStorageData {
    // Of the run that the record belongs to.
    std::string Id;
    engine::DateTime DateTime;
    EventBar::EventBarSaveData EventBarSaveData;
    float MultiplierPoints = 0;
};
BOOST_DESCRIBE_STRUCT(EventBarStorageData, (), (Id, DateTime, EventBarSaveData, MultiplierPoints))

class EventBarSaveLoadService final : public GlobalEvents::RunSaveLoadService<EventBarStorageData>,
                                      public IEventBarSaveLoadService {
public:
    EventBarSaveLoadService() : RunSaveLoadService("Event", "EventBar") {}
};

}
