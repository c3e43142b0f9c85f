#include "features/progression/calendar/RewardCalendarPanelPresenter.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Clicks.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

namespace Features::Progression {

using namespace engine;
using enum Presentation::AudioClipName;

Task<> RewardCalendarPanelPresenter::Initialize() {
    const IRewardCalendarService& calendar = *_rewardCalendarService;
    Panel()->Days->Initialize(calendar.DailyRewardInGameData(), calendar.DayStreak());
    const bool isDayDue = bool(Panel()->Days->ReadyToClaimView());
    // The bar still lacks the day that is to be claimed.
    Panel()->Month->Initialize(calendar.MonthlyRewardInGameData(), calendar.DaysCount() - (isDayDue ? 1 : 0));
    Panel()->TitleCounter->SetText(calendar.DayStreak() == 1 ? "1 day"
                                                             : fmt::format("{} days", calendar.DayStreak()));
    Panel()->Countdown->Initialize(_globalTimeService->NextDayCounter());
    Panel()->CloseButtonText->SetText(isDayDue || calendar.MonthRewardReadyToClaim() ? "Claim" : "OK");
    return {};
}

Task<> RewardCalendarPanelPresenter::Play(CancellationToken token) {
    const Ref panel = Panel();
    PlaySound(DailyCalendarAnnounce);
    const auto buttons = panel->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>()->CloseButtons();
    co_await WaitForClick(buttons, token);
    engine::SetInput(buttons, false);
    if (!panel->Days->ReadyToClaimView())
        co_return;
    PlaySound(DailyCalendarCollect);
    co_await panel->Days->ReadyToClaimView()->PlayClaim(panel->Month->FlyTickTarget(), token);
    PlaySound(DailyCalendarProgressMovement);
    panel->Month->UpdateProgressBar(_rewardCalendarService->DaysCount());
    co_await Pause(0.4, token);
    co_await ShowReachedGift(token);
}

Task<> RewardCalendarPanelPresenter::ShowReachedGift(CancellationToken token) {
    const auto gift = Panel()->Month->GetGift(_rewardCalendarService->DaysCount());
    if (!gift || !_rewardCalendarService->MonthRewardReadyToClaim())
        co_return;
    PlaySound(DailyCalendarProgressReward);
    co_await gift->PlayReached(token);
}

void RewardCalendarPanelPresenter::PrepareGift() {
    using namespace Rewards;
    const auto gift = Panel()->Month->GetGift(_rewardCalendarService->DaysCount());
    if (gift && _rewardCalendarService->MonthRewardReadyToClaim())
        _panelService->GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
            .SetupGiveout(SpawnType::Chest, gift->GiftBoxType(), RewardsPanelCurrencyViewType::Show);
}

// Both are claimed at once, so that no end of the game comes between them. The month's gift is opened first.
Task<> RewardCalendarPanelPresenter::OnClosed() {
    const bool isGiftDue = _rewardCalendarService->MonthRewardReadyToClaim();
    const std::string gift = _rewardCalendarService->MonthlyClaim(); // before a new day begins
    const bool otherRewardsWait = _giveoutRewardsService->RewardsExist();
    PrepareGift();
    Panel()->Holder().SetActive(false); // the give-out shows all panels again that lie below it
    co_await _rewardCalendarService->ApplyCurrentDayRewards();
    if (isGiftDue)
        co_await _giveoutRewardsService->PlayRewardsGiveout(gift);
    if (_giveoutRewardsService->RewardsExist()) {
        _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
            .AreKnown = !otherRewardsWait;
        co_await _giveoutRewardsService->PlayRewardsGiveout();
    }
    co_await PanelPresenter::OnClosed();
}

}
