/*
 * Passes the few calls that are evaluated on to the publisher's SDK, directly and in the caller's
 * order, and answers all others with empty bodies.
 */
#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "publisher/IPublisherSdk.hpp"

namespace Boot {

// Remembers nothing about earlier calls: the same one made twice is passed on twice, so callers
// decide how often something is told.
class AnalyticService final : public engine::Object, public IAnalyticService {
public:
    // One change makes two reports, the completed level before the started one: 3 tells that 2 is
    // completed and 3 has started. The completed level comes from the new number alone.
    void ChangeBiomeTo(int kingdomNumber) override {
        _publisherSdk->TrackLevelCompleted(kingdomNumber - 1, 0);
        _publisherSdk->TrackLevelStarted(kingdomNumber);
    }
    // All steps share one event name and differ only in the value that goes with it.
    void TrackBootState(const std::string& step) override {
        _publisherSdk->TrackEvent("bootstrap_state", step);
    }
    void TrackPurchase(const std::string& productId) override { _publisherSdk->TrackPurchase(productId); }
    void TrackApplicationLoaded() override { _publisherSdk->TrackApplicationLoaded(); }
    void TrackTutorialCompleted() override { _publisherSdk->TrackTutorialCompleted(); }
    // Defined in the source file, since StageId is only declared here and its names aren't known.
    void TrackTutorialStep(Presentation::StageId stageId) override;

    // Nobody evaluates these yet.
    void UpdateWallet(const std::string&, const std::string&, const std::string&) override {}
    void OpenGameMode(Rewards::GameModeType) override {}
    void Build() override {}
    void DrawResult(Features::BlackJack::UniqueResultType) override {}
    void OpenRewardPopup(const std::string&) override {}
    void StartEvent(const std::string&) override {}
    void EndEvent(const std::string&) override {}
    void EventBarClaimReward(int) override {}
    void EventBarReset() override {}
    void PlinkoAllRewardsClaimed() override {}
    void PlinkoClaimReward(int) override {}
    void PlinkoRunBall(int) override {}
    void TournamentClaimReward(int) override {}
    void TournamentDone(int) override {}
    void CollectableAllCardsCollected() override {}
    // The card is only a declared type here, so a body that reads it needs the definition included
    // first.
    void CollectableAddDuplicate(const Features::Collections::CollectableCardModel&) override {}
    void CollectableExchange(Rewards::MainRewardType) override {}
    void CollectableOpenCard(const Features::Collections::CollectableCardModel&) override {}
    void OpenStatisticPanel() override {}
    void RewardCalendarClaimDaily(int) override {}
    void RewardCalendarClaimMonthly(int) override {}
    void RewardCalendarResetStreakOn(int) override {}
    void BoosterActivate(Features::Boosters::BoosterType) override {}
    void AchievementsClaim(const Features::Progression::AchievementQuestModel&) override {}
    void AchievementsProgress(const Features::Progression::AchievementProgressRewardModel&) override {}
    void AchievementsDoneEvent() override {}
    void NextDeckClick() override {}
    void AutoRollUse() override {}

private:
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

}
