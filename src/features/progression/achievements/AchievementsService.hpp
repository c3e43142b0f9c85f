#pragma once

#include "backend/GlobalTimeService.hpp"
#include "boot/IAnalyticService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/progression/IAchievementsService.hpp"
#include "features/progression/achievements/AchievementTables.hpp"
#include "features/progression/achievements/AchievementsRuntimeService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::Progression {

// The rules of the seven days. Whatever is claimed is settled and saved in the same call; the panel only
// shows it afterwards.
class AchievementsService final : public engine::Object, public IAchievementsService {
public:
    void Construct(std::vector<AchievementProgressData> progressData,
                   std::vector<AchievementQuestsData> questsData) override;
    engine::Task<> Initialize(int day) override;
    bool CanClaimReward() const override;
    engine::Task<> ForceClaimRewards() override;
    void ForceReset() override;
    engine::Task<> ForceSetData(int configAchievementsStartDay,
                                std::map<QuestType, int> configAchievementsSetup) override;
    bool AllQuestsAndProgressDone() const override;
    void Cleanup() override { _subscriptions.Clear(); }
    void SetNextDay() override;

    // By the calendar, whole days after the run's start.
    int DayNow() const;
    static bool CanClaim(const AchievementQuestModel& quest) {
        return quest.IsCompleted && quest.IsOpened && !quest.IsReceived;
    }
    // Those that the player can see.
    std::vector<SharedQuest> QuestsOf(int day) const;
    // Of this day, or of all days.
    int CountClaimable(int day) const;
    int CountClaimable() const;
    // Gives its rewards, and those for all medals together that it has brought within reach: these are
    // handed back. The player sees them in a give-out.
    std::vector<SharedProgressReward> Claim(SharedQuest quest);
    // All that is done, also of days that the player has not seen. Ends when that is saved.
    engine::Task<> ClaimAll();

private:
    void BuildQuests();
    void BuildProgressRewards();
    Rewards::SharedReward CreateReward(Rewards::MainRewardType type, const std::string& value) const;
    int HighestOpenedDay() const;
    void OpenDays();
    void HandleProgressQuest(QuestType type, int progressIncrease);
    engine::Task<> SaveSoon();
    // False when no quest waits for this any more.
    bool CountProgress(QuestType type, int progressIncrease);
    void GiveQuest(const SharedQuest& quest);
    std::vector<SharedProgressReward> GiveRewardsUpTo(int score);
    // The id names this reward for ever, so that it is paid once.
    void QueueReward(const Rewards::SharedReward& reward, std::string source, std::string id);
    void LogRewards(const char* description, const Rewards::RewardsList& rewards);
    std::vector<SharedQuest> AllQuests() const;

    std::vector<AchievementProgressData> _progressData;
    std::vector<AchievementQuestsData> _questsData;
    engine::Subscriptions _subscriptions;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<AchievementsRuntimeService> _runtimeService;
    bool _isSaving = false;
    engine::Inject<AchievementsNakamaSaveLoadService> _saveLoadService;
    engine::Inject<IQuestService> _questService;
    engine::Inject<BackEnd::IGlobalTimeService> _globalTimeService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
