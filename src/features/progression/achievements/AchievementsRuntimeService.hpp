#pragma once

#include "features/globalevents/EventCalendarData.hpp"
#include "features/progression/IAchievementsRuntimeService.hpp"
#include "features/progression/achievements/AchievementsNakamaSaveLoadService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Progression {

// The state of the seven days: the rules change it, the panel shows it, and the save keeps it.
class AchievementsRuntimeService final : public engine::Object,
                                         public IAchievementsRuntimeService,
                                         public SaveSystem::ISaveReader<AchievementsStorageData>,
                                         public SaveSystem::ISaveWriter<AchievementsStorageData> {
public:
    static constexpr int LastDay = 7;

    explicit AchievementsRuntimeService(const GlobalEvents::EventCalendarData& run) : _id(GenerateId(run)) {}

    // From 1 to 7.
    int CurrentDay = 1;
    AchievementsSaveData Data;
    // After each change.
    engine::Event<> Changed;
    // After another day was opened.
    engine::Event<> DayStarted;

    engine::Ref<Foundation::Actor>& Button() override { return _button; }

    // What an earlier run has left is forgotten.
    void ReadSave(const AchievementsStorageData* data) override {
        Data = data && data->AchievementsSaveData.ID == _id ? data->AchievementsSaveData
                                                            : AchievementsSaveData{.ID = _id};
    }
    void WriteSave(AchievementsStorageData& saveData) override { saveData.AchievementsSaveData = Data; }

private:
    const std::string _id;
    engine::Ref<Foundation::Actor> _button;
};

}
