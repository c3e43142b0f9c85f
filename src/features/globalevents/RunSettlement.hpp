#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

#include <vector>

namespace Features::GlobalEvents {

struct KnownRun : EventCalendarData {
    bool IsSettled = false;    // it owes nothing
    bool IsInCalendar = false; // today; not saved
};
BOOST_DESCRIBE_STRUCT(KnownRun, (EventCalendarData), (IsSettled))

struct KnownRunsSaveData {
    std::vector<KnownRun> Runs;
};
BOOST_DESCRIBE_STRUCT(KnownRunsSaveData, (), (Runs))

class KnownRunsSaveLoadService final : public SaveSystem::SaveLoadServiceBase<KnownRunsSaveData> {
public:
    // Its old name, under which every player has it.
    KnownRunsSaveLoadService() : SaveLoadServiceBase("Event", "OpenRuns") {}
};

// Remembers the last runs that the player has begun, whatever becomes of their rows in the calendar: none is
// forgotten before it has paid what it owes, and none begins anew because its row has moved.
class RunSettlement final : public engine::Object,
                            public SaveSystem::ISaveReader<KnownRunsSaveData>,
                            public SaveSystem::ISaveWriter<KnownRunsSaveData> {
public:
    // Rows as the player's runs have them: one of the same kind and ID that overlaps a run is that run, with
    // its old start. Whoever sees a row sees it like this.
    void Recognize(std::vector<EventCalendarData>& rows);
    // Before the run starts.
    void Remember(const GameContentEntity& run);
    // When a run has left the screen; its services are still there.
    engine::Task<> Settle(engine::Ref<GameContentEntity> run);
    // What has ended while the game was closed, or isn't in the calendar any more, before anything new may
    // take its place.
    engine::Task<> SettleGone();
    bool IsOpen(ContentType contentType);

    void ReadSave(const KnownRunsSaveData* data) override {
        _runs = data ? data->Runs : std::vector<KnownRun>();
    }
    void WriteSave(KnownRunsSaveData& data) override { data.Runs = _runs; }

private:
    // None before the first.
    KnownRun* LastOf(ContentType contentType);
    engine::Task<> SettleLate(EventCalendarData run);
    engine::Task<> MarkSettled(EventCalendarData run);

    std::vector<KnownRun> _runs; // the last begun at the end
    engine::Inject<engine::Scope> _project;
    engine::Inject<KnownRunsSaveLoadService> _save;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IGlobalEventsRewardsService> _globalEventsRewardsService;
};

}
