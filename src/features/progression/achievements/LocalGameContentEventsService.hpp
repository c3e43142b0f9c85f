#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/progression/ILocalGameContentEventsService.hpp"
#include "features/progression/achievements/LocalGameContentEventsSaveLoadService.hpp"

namespace Features::Progression {

// Gives each player a first week of achievements, which begins on the day of his first start. A run of the
// calendar that is on when the game starts in that week is left out; one that begins later waits for its end.
class LocalGameContentEventsService final
    : public engine::Object,
      public ILocalGameContentEventsService,
      public SaveSystem::ISaveReader<LocalGameContentEventsGlobalSaveData>,
      public SaveSystem::ISaveWriter<LocalGameContentEventsGlobalSaveData> {
public:
    engine::Task<> Initialize() override;
    std::vector<GlobalEvents::EventCalendarData> LocalRuns() const override;
    bool IsLocalEvent(const std::string& id) const override {
        return !_achievementsId.empty() && id == _achievementsId;
    }
    bool IsEventNeedToSkip(const std::string& id) const override;

    void ReadSave(const LocalGameContentEventsGlobalSaveData* data) override {
        _data = data ? *data : LocalGameContentEventsGlobalSaveData();
    }
    void WriteSave(LocalGameContentEventsGlobalSaveData& saveData) override { saveData = _data; }

private:
    void ChooseWeek(engine::DateTime today);
    void TagAchievementsToSkip();

    LocalGameContentEventsGlobalSaveData _data;
    std::string _achievementsId; // empty when the table has none
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<ILocalGameContentEventsSaveLoadService> _saveLoadService;
};

}
