#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/competitions/league/HunterLeagueNakamaSaveLoadService.hpp"
#include "features/globalevents/EventCalendarData.hpp"
#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Competitions {

// The league's points and what they can do: four quests that pay and two offers that cost are open at a time.
// Each step changes everything first and then saves once, so no end of the game comes between a price and its
// reward.
class HunterLeagueService final : public engine::Object,
                                  public SaveSystem::ISaveReader<HunterLeagueStorageData>,
                                  public SaveSystem::ISaveWriter<HunterLeagueStorageData>,
                                  public GlobalEvents::IGameContentEntityNotifyDataProvider,
                                  public Rewards::IRewardsPlayer {
public:
    using Quest = HunterLeagueRuntimeQuestData;
    using Offer = HunterLeagueRuntimeShopData;

    engine::Event<> Changed;
    // Of hunts that the table has still to show.
    std::int64_t PointsToShow = 0;

    bool Knows(const GlobalEvents::EventCalendarData& run) const {
        return _saveData.LeagueId == GenerateId(run);
    }
    // When the stored object was loaded. A run that it doesn't know begins anew.
    void Initialize(const GlobalEvents::EventCalendarData& run, const std::vector<HunterLeagueShopData>& shop,
                    const std::vector<HunterLeagueQuestData>& quests);
    std::int64_t Points() const { return _saveData.Points; }
    engine::Task<> AddPoints(std::int64_t count);

    // Slots are empty when the list is shorter.
    const std::array<Quest*, 4>& GetCurrentQuests() const { return _quests; }
    const std::array<Offer*, 2>& GetShopData() const { return _offers; }
    // As it was at the last progress.
    bool QuestAvailable() const { return _questAvailable; }
    int AvailableElementsToBuy() const;
    void CompleteQuest(Quest& quest);
    bool CanBuy(const Offer& offer) const { return !offer.IsClaimed && Points() >= offer.ShopData.Price; }
    void Buy(Offer& offer);
    // Claims the quests that are done and makes coins of all points, when there is no stall any more.
    engine::Task<> PayRest();

    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override {
        return _saveData.GameContentEntityNotifyData;
    }
    engine::Task<> ProcessReward(Rewards::SharedReward reward, bool, Foundation::MetaData) override {
        return AddPoints(reward->Value());
    }
    void ReadSave(const HunterLeagueStorageData* data) override {
        _saveData = data ? data->HunterLeagueSaveData : HunterLeagueSaveData();
    }
    void WriteSave(HunterLeagueStorageData& data) override { data.HunterLeagueSaveData = _saveData; }

private:
    void StartAnew(const std::vector<HunterLeagueShopData>& shop,
                   const std::vector<HunterLeagueQuestData>& quests);
    void LeaveOutUnknownQuests();
    void HandleProgress(Progression::QuestType type, int progress);
    void UpdateQuestAvailable();
    void Queue(const Rewards::SharedReward& reward, const char* source, const std::string& claim);

    HunterLeagueSaveData _saveData;
    std::array<Quest*, 4> _quests{};
    std::array<Offer*, 2> _offers{};
    bool _questAvailable = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<HunterLeagueNakamaSaveLoadService> _saveLoadService;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::IEqualityService> _equalityService;
};

}
