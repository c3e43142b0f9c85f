#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

#include <vector>

namespace Features::GlobalEvents {

struct OpenRun {
    int GameContentType = 0;
    std::string GameContentID;
    engine::DateTime StartDate;
    engine::DateTime EndDate;
    std::string Context;
};
BOOST_DESCRIBE_STRUCT(OpenRun, (), (GameContentType, GameContentID, StartDate, EndDate, Context))

struct OpenRunsSaveData {
    std::vector<OpenRun> Runs;
};
BOOST_DESCRIBE_STRUCT(OpenRunsSaveData, (), (Runs))

class OpenRunsSaveLoadService final : public SaveSystem::SaveLoadServiceBase<OpenRunsSaveData> {
public:
    OpenRunsSaveLoadService() : SaveLoadServiceBase("Event", "OpenRuns") {}
};

// Sees that no run is forgotten before it has paid what it owes. It remembers every run in which that can
// happen, since the calendar no longer has it when the player comes back.
class RunSettlement final : public engine::Object,
                            public SaveSystem::ISaveReader<OpenRunsSaveData>,
                            public SaveSystem::ISaveWriter<OpenRunsSaveData> {
public:
    // Before the run starts.
    engine::Task<> Remember(const GameContentEntity& run);
    // When a run has left the screen; its services are still there.
    engine::Task<> Settle(engine::Ref<GameContentEntity> run);
    // What has ended while the game was closed, before anything new may take its place.
    engine::Task<> SettleEnded();

    void ReadSave(const OpenRunsSaveData* data) override {
        _runs = data ? data->Runs : std::vector<OpenRun>();
    }
    void WriteSave(OpenRunsSaveData& data) override { data.Runs = _runs; }

private:
    engine::Task<> SettleLate(EventCalendarData run);
    engine::Task<> Forget(EventCalendarData run);

    std::vector<OpenRun> _runs;
    engine::Inject<engine::Scope> _project;
    engine::Inject<OpenRunsSaveLoadService> _save;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IGlobalEventsRewardsService> _globalEventsRewardsService;
};

}
