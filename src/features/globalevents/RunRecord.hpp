#pragma once

#include "features/globalevents/EventCalendarData.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "rewards/wallet/Account.hpp"

namespace Features::GlobalEvents {

// What an event's mode begins anew with each run, besides its record.
struct RunReset {
    // What is left of the last run's currency goes, and the player gets his first of this one.
    engine::Ref<Rewards::Account> Currency;
    std::string ResetReason;
    std::int64_t StartAmount = 0;
    std::string StartReason;
    std::vector<Presentation::StageId> Tutorials;
};

class RunRecordBase : public engine::Object {
protected:
    engine::Task<> Reset(RunReset reset);

private:
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

// The record of one run in a stored object that outlives it. The record names its run:
//     class PicnicRecord final : public RunRecord<PicnicSaveData, &PicnicSaveData::ID>
template <class Record, std::string Record::*RunId>
class RunRecord : public RunRecordBase {
public:
    Record& SaveData() { return _saveData; }
    virtual engine::Task<> Save() = 0;

    // When the stored object was loaded. For a run that the record doesn't know, the fresh record is saved at
    // once and last: a game that ends before has everything reset again, and one that ends after it nothing.
    engine::Task<> StartRun(EventCalendarData run, RunReset reset) {
        const std::string id = GenerateId(run);
        if (_saveData.*RunId == id)
            co_return;
        co_await Reset(std::move(reset));
        _saveData = {};
        _saveData.*RunId = id;
        co_await Save();
    }

protected:
    Record _saveData;
};

}
