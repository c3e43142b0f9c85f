#include "features/progression/calendar/RewardCalendarPanelPresenter.hpp"

#include "engine/tasks/Pace.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/PanelExtensions.hpp"

namespace Features::Progression {

using namespace engine;
using enum Presentation::AudioClipName;

Task<> RewardCalendarPanelPresenter::Initialize() {
    const IRewardCalendarService& calendar = *_rewardCalendarService;
    _claim = std::nullopt;
    _gift = {};
    _isGivenOut = false;
    Panel()->Days->Initialize(calendar.DailyRewardInGameData(), calendar.DayStreak());
    const auto& dueDay = Panel()->Days->ReadyToClaimView();
    const bool isDayDue = bool(dueDay);
    if (isDayDue)
        Panel()->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>()->Add(dueDay->ClaimButton());
    // The bar still lacks the day that is to be claimed.
    Panel()->Month->Initialize(calendar.MonthlyRewardInGameData(), calendar.DaysCount() - (isDayDue ? 1 : 0));
    Panel()->TitleCounter->SetText(fmt::format("Day {}", calendar.DayStreak()));
    Panel()->Countdown->Initialize(_globalTimeService->NextDayCounter());
    Panel()->CloseButtonText->SetText(isDayDue || calendar.MonthRewardReadyToClaim() ? "Claim" : "OK");
    return {};
}

Task<> RewardCalendarPanelPresenter::Play(CancellationToken token) {
    PlaySound(DailyCalendarAnnounce);
    return Window().TakeOver(Panel(), [this, token] { return ShowClaim(token); });
}

Task<> RewardCalendarPanelPresenter::ShowClaim(CancellationToken token) {
    Ui::PanelExtensions::DisableCloseButtons(*Panel());
    Claim();
    if (Panel()->Days->ReadyToClaimView())
        co_await ShowDay(token);
    co_await GiveOut();
}

Task<> RewardCalendarPanelPresenter::ShowDay(CancellationToken token) {
    const Ref panel = Panel();
    const Ref day = panel->Days->ReadyToClaimView();
    PlaySound(DailyCalendarCollect);
    co_await day->PlayClaim(panel->Calendar->Holder().Parent(), token);
    if (!_gift.empty())
        panel->Days->PlayClose();
    co_await day->FlyTick(panel->Calendar, token);
    PumpCalendar();
    PlaySound(DailyCalendarProgressMovement);
    panel->Month->UpdateProgressBar(_rewardCalendarService->DaysCount());
    co_await Pause(0.3, token);
    co_await ShowReachedGift(token);
}

void RewardCalendarPanelPresenter::PumpCalendar() {
    Sequence pump;
    for (const auto& [scale, seconds] :
         {std::pair(1.2f, 0.12), std::pair(0.98f, 0.1), std::pair(1.03f, 0.1), std::pair(1.f, 0.07)})
        pump.Append(ScaleTo(*Panel()->Calendar, scale, seconds).SetEase(Ease::InOutSine));
    pump.LinkTo(Panel()->Holder());
}

Task<> RewardCalendarPanelPresenter::ShowReachedGift(CancellationToken token) {
    const auto gift = Panel()->Month->GetGift(_rewardCalendarService->DaysCount());
    if (!gift || _gift.empty()) {
        co_await Pause(0.5, token); // to see the bar
        co_return;
    }
    PlaySound(DailyCalendarProgressReward);
    co_await gift->PlayReached(Panel()->Days->GetTransform().Position(), token);
}

// Both are claimed at once, so that no end of the game comes between them.
Task<> RewardCalendarPanelPresenter::Claim() {
    if (!_claim) {
        if (_rewardCalendarService->MonthRewardReadyToClaim())
            _gift = _rewardCalendarService->MonthlyClaim();
        _otherRewardsWait = _giveoutRewardsService->RewardsExist();
        _claim = _rewardCalendarService->ApplyCurrentDayRewards();
    }
    return *_claim;
}

Rewards::RewardsPanelPresenter& RewardCalendarPanelPresenter::Window() const {
    return _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

Task<> RewardCalendarPanelPresenter::OpenGift() {
    using namespace Rewards;
    if (const auto gift = Panel()->Month->GetGift(_rewardCalendarService->DaysCount()))
        Window().SetupGiveout(SpawnType::Chest, gift->GiftBoxType(), RewardsPanelCurrencyViewType::Show);
    return _giveoutRewardsService->PlayRewardsGiveout(_gift);
}

// The month's gift is opened first.
Task<> RewardCalendarPanelPresenter::GiveOut() {
    if (std::exchange(_isGivenOut, true))
        co_return;
    if (!_gift.empty())
        co_await OpenGift();
    if (_giveoutRewardsService->RewardsExist()) {
        Window().Next.AreKnown = !_otherRewardsWait;
        co_await _giveoutRewardsService->PlayRewardsGiveout();
    }
}

Task<> RewardCalendarPanelPresenter::OnClosed() {
    co_await Claim();
    if (Panel())
        Panel()->Holder().SetActive(false); // the give-out shows all panels again that lie below it
    co_await GiveOut();
    co_await PanelPresenter::OnClosed();
}

}
