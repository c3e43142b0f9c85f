#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::GlobalEvents {

// A record with the run to which it belongs; older ones name none.
template <class T>
struct RecordOfRun : T {
    std::string Run;
    BOOST_DESCRIBE_CLASS(RecordOfRun, (T), (Run), (), ())
};

template <class T>
struct RecordsOfRuns : RecordOfRun<T> {
    std::optional<RecordOfRun<T>> Earlier;
    BOOST_DESCRIBE_CLASS(RecordsOfRuns, (RecordOfRun<T>), (Earlier), (), ())
};

// A run's stored object, which also keeps the record of the run before. Each run finds its own again: a game
// that was started once under a wrong date, and so began another run, takes nothing from the right one. A run
// that has no record yet is shown the last one's.
template <class T>
class RunSaveLoadService : public SaveSystem::SaveLoadServiceBase<T> {
public:
    using SaveSystem::SaveLoadServiceBase<T>::SaveLoadServiceBase;

    engine::Task<> InitializeAndLoad() override {
        co_await SaveSystem::SaveLoadServiceBase<T>::InitializeAndLoad();
        if (_isMisplaced) { // or the next run would take its place
            this->_storedText.clear();
            this->Save();
        }
    }

protected:
    T ReadText(const std::string& text) override {
        auto stored = engine::FromJsonText<RecordsOfRuns<T>>(text);
        _earlier = std::move(stored.Earlier);
        RecordOfRun<T> last = std::move(stored);
        const bool isEarlier = _earlier && _earlier->Run == _runId;
        _isMisplaced = isEarlier || last.Run.empty();
        if (isEarlier)
            std::swap(last, *_earlier);
        else if (!last.Run.empty() && last.Run != _runId)
            _earlier = last;
        return last;
    }
    std::string WriteText(const T& data) override {
        return engine::ToJsonText(RecordsOfRuns<T>{{data, _runId}, _earlier});
    }

    engine::Inject<GameContentEntity> _run;

private:
    const std::string _runId = GenerateId(_run->ContentData());
    std::optional<RecordOfRun<T>> _earlier;
    bool _isMisplaced = false;
};

}
