/*
 * Lets features report events without knowing the publisher's SDK. The calls return nothing, so a
 * caller can't learn from them whether anything was sent. All are pure virtual: a new one needs an
 * override in AnalyticService, even an empty one, or that class can't be created any more.
 */
#pragma once

#include "features/blackjack/UniqueResultType.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "rewards/kinds/GameModeType.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <string>

namespace Features::Collections {
// Declared only, which is enough for the references below; code that reads a card's members has to
// include the definition.
struct CollectableCardModel;
}

namespace Features::Progression {
struct AchievementProgressRewardModel;
struct AchievementQuestModel;
}

namespace Presentation {
// Without a stated underlying type this is an int, so it can be passed by value before its values
// are known. The definition has to keep to that type.
enum class StageId;
}

namespace Boot {

// Tells the publisher what players do. Calls that nobody evaluates yet do nothing.
class IAnalyticService {
public:
    virtual ~IAnalyticService() = default;
    virtual void UpdateWallet(const std::string& key, const std::string& amount,
                              const std::string& metadata) = 0;
    // Takes the number of the kingdom that is entered, not of the one that is left:
    // AnalyticService derives the completed one from it.
    virtual void ChangeBiomeTo(int kingdomNumber) = 0;
    virtual void OpenGameMode(Rewards::GameModeType gameMode) = 0;
    virtual void Build() = 0;
    virtual void DrawResult(Features::BlackJack::UniqueResultType result) = 0;
    virtual void OpenRewardPopup(const std::string& popupName) = 0;
    virtual void StartEvent(const std::string& eventId) = 0;
    virtual void EndEvent(const std::string& eventId) = 0;
    virtual void EventBarClaimReward(int index) = 0;
    virtual void EventBarReset() = 0;
    virtual void PlinkoAllRewardsClaimed() = 0;
    virtual void PlinkoClaimReward(int index) = 0;
    virtual void PlinkoRunBall(int targetIndex) = 0;
    virtual void TournamentClaimReward(int index) = 0;
    virtual void TournamentDone(int place) = 0;
    virtual void CollectableAllCardsCollected() = 0;
    virtual void CollectableAddDuplicate(const Features::Collections::CollectableCardModel& card) = 0;
    virtual void CollectableExchange(Rewards::MainRewardType chest) = 0;
    virtual void CollectableOpenCard(const Features::Collections::CollectableCardModel& card) = 0;
    virtual void OpenStatisticPanel() = 0;
    virtual void RewardCalendarClaimDaily(int day) = 0;
    virtual void RewardCalendarClaimMonthly(int day) = 0;
    virtual void RewardCalendarResetStreakOn(int streakLength) = 0;
    virtual void BoosterActivate(Features::Boosters::BoosterType boosterType) = 0;
    virtual void AchievementsClaim(const Features::Progression::AchievementQuestModel& quest) = 0;
    virtual void
    AchievementsProgress(const Features::Progression::AchievementProgressRewardModel& reward) = 0;
    virtual void AchievementsDoneEvent() = 0;
    virtual void NextDeckClick() = 0;
    virtual void AutoRollUse() = 0;
    virtual void TrackBootState(const std::string& step) = 0;
    virtual void TrackPurchase(const std::string& productId) = 0;
    virtual void TrackApplicationLoaded() = 0;
    virtual void TrackTutorialCompleted() = 0;
    // AnalyticService sends the stage by its name, so renaming a value of StageId changes what is
    // reported.
    virtual void TrackTutorialStep(Presentation::StageId stageId) = 0;
};

}
