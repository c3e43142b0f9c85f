#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/globalevents/EventCalendarData.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::GlobalEvents {

class RunRecordBase : public engine::Object {
protected:
    engine::Task<> TeachAgain(std::vector<Presentation::StageId> tutorials);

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
    // once and last: a game that ends before has all of it begin anew again, and one that ends after it
    // nothing. What the player has left of the event's currency stays his.
    engine::Task<> StartRun(EventCalendarData run, std::vector<Presentation::StageId> tutorials = {}) {
        const std::string id = GenerateId(run);
        if (_saveData.*RunId == id)
            co_return;
        co_await TeachAgain(std::move(tutorials));
        _saveData = {};
        _saveData.*RunId = id;
        co_await Save();
    }

protected:
    Record _saveData;
};

}
