#pragma once

#include "backend/GlobalTimeService.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/IAnalyticService.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/ui/Input.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "features/progression/calendar/RewardCalendarNakamaSaveLoadService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Progression {

struct RewardCalendarDefinitionsData;

// Counts the days on which the player comes back, and rewards them: those of an unbroken streak, and those of
// a month. It begins with the card that opens it.
class RewardCalendarService final : public engine::Object,
                                    public IRewardCalendarService,
                                    public SaveSystem::ISaveReader<RewardCalendarStorageData>,
                                    public SaveSystem::ISaveWriter<RewardCalendarStorageData>,
                                    public engine::IDisposable {
public:
    engine::Task<> Initialize() override;
    const RewardCalendarDays& DailyRewardInGameData() const override { return _data.DailyRewardInGameData; }
    int DaysCount() const override { return _data.DaysCount; }
    const RewardCalendarDays& MonthlyRewardInGameData() const override {
        return _data.MonthlyRewardInGameData;
    }
    int DayStreak() const override { return _data.DaysStreak; }
    engine::Task<> IncrementDayForce() override;
    engine::Task<> Save() override { return _saveLoadService->Save(); }
    engine::Task<> ApplyCurrentDayRewards() override;
    void SkipDayForce() override;
    bool AnyRewardExist() const override;
    bool MonthRewardReadyToClaim() const override;
    std::string MonthlyClaim() const override;
    engine::Task<> AddScenarioToBlackJack() override;

    void ReadSave(const RewardCalendarStorageData* data) override {
        _data = data ? data->RewardCalendarSaveData : RewardCalendarSaveData();
    }
    void WriteSave(RewardCalendarStorageData& saveData) override { saveData.RewardCalendarSaveData = _data; }
    void Dispose() override;

private:
    // Counts today, unless that was done.
    engine::Task<> BeginDay();
    // True when a new day was counted.
    bool CountDay();
    void ResetStreak();
    // A gift for which the player has waited for weeks would be next to nothing in a later kingdom.
    void RaiseToKingdom();
    // What is still to come, for a record that doesn't tell its kingdom.
    void DrawMonthAnew();
    void RenewFinishedSets();
    RewardCalendarDays BuildSet(const char* table);
    Rewards::RewardsList DrawRewards(int day, const std::vector<std::string>& packs) const;
    // That of the last day that was counted. True when there was anything.
    bool ClaimDue();
    void Claim(const std::shared_ptr<RewardCalendarInGameData>& entry, const char* source);
    std::string ClaimId(const char* source, int day) const;
    bool IsPlayerThere() const;
    void OnNextDayStarted();
    // A phone that only lies there open has not played.
    engine::Task<> SetNextDayOnReturn();
    engine::Task<> SetNextDay();
    // Each day brings the player new luck.
    engine::Task<> UpdateDailySessionBalance();

    RewardCalendarSaveData _data;
    engine::CancellationSource _cts;
    engine::Task<> _return;
    engine::Subscription _nextDay, _nextKingdom, _deeds, _opening;
    engine::Subscriptions _scenarios;
    engine::Inject<engine::Scope> _container;
    engine::Inject<engine::Input> _input;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IRewardCalendarNakamaSaveLoadService> _saveLoadService;
    engine::Inject<IKingdomAdvancementContentOpener> _contentOpener;
    engine::Inject<IKingdomAdvancementEventService> _advancementEventService;
    engine::Inject<IQuestService> _questService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<BackEnd::IGlobalTimeService> _globalTimeService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
