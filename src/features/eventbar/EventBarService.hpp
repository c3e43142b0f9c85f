#pragma once

#include "features/eventbar/EventBarSaveLoadService.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "rewards/lucky/ILuckyService.hpp"

namespace Features::EventBar {

class EventBarService final : public engine::Object,
                              public IEventBarService,
                              public SaveSystem::ISaveReader<EventBarStorageData>,
                              public SaveSystem::ISaveWriter<EventBarStorageData> {
public:
    int EventProgressCounter() const override { return Progress().EventCounter; }
    int EventProgressRewardIndex() const override { return Progress().RewardIndex; }
    float UIUpdateDuration() const override { return _uiUpdateDuration; }
    void SetUIUpdateDuration(float duration) override { _uiUpdateDuration = duration; }
    // How much longer than the table's the ladder of this run is.
    float MultiplierPoints() const override { return _record.MultiplierPoints; }
    void SetMultiplierPoints(float multiplier) override { _record.MultiplierPoints = multiplier; }
    engine::Task<> AddHeartPoints(int count) override {
        return SetHearthPoints(EventProgressCounter() + count);
    }
    engine::Task<> ResetHearthPoints() override { return SetHearthPoints(0); }
    engine::Task<> SetRewardIndex(int index) override;
    engine::Task<> SetHearthPoints(int count) override;
    // A count that the table doesn't have brings nothing.
    int ResolveHearthPointsCountToAdd(int cardsCount) const override;
    engine::Task<> Initialize(GlobalEvents::EventCalendarData calendarData, float multiplier) override;
    engine::Task<> Save() override { return _eventBarSaveLoadService->Save(); }

    // Moves on to another step with what is left of the points. Saved as one.
    engine::Task<> Claim(int points, int nextIndex);
    const std::string& RunId() const { return _record.Id; }
    // Names the claim of the current step for ever.
    std::string ClaimId() const;

    void ReadSave(const EventBarStorageData* data) override {
        _record = data ? *data : EventBarStorageData();
    }
    void WriteSave(EventBarStorageData& data) override { data = _record; }

private:
    const EventBarSaveData& Progress() const { return _record.EventBarSaveData; }

    EventBarStorageData _record;
    float _uiUpdateDuration = 0;
    engine::Inject<EventBarSaveLoadService> _eventBarSaveLoadService;
    engine::Inject<IEventBarRewardsService> _eventBarRewardsService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
};

}
