#include "features/progression/achievements/AchievementPanelPresenter.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Progression {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

Task<> AchievementPanelPresenter::Initialize() {
    _openedDay = 0;
    Panel()->Countdown->Initialize(*_countdown);
    for (int day = 1; day <= int(Panel()->Days.size()); ++day)
        _subscriptions +=
            Panel()->Days[std::size_t(day - 1)]->Tapped().Subscribe([this, day] { OpenDay(day); });
    _subscriptions += Panel()->Quests->ClaimTapped.Subscribe(
        [this](AchievementQuestRowMonoComponent& row, const SharedQuest& quest) { Claim(row, quest); });
    _subscriptions += _runtimeService->Changed.Subscribe([this] { UpdateDays(); });
    _subscriptions += _runtimeService->DayStarted.Subscribe([this] { UpdatePanelView(); });
    UpdatePanelView();
    if (!std::exchange(_runtimeService->Data.GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        _saveLoadService->Save();
    _runtimeService->Changed.Raise();
    return {};
}

void AchievementPanelPresenter::UpdatePanelView() {
    Panel()->Progress->Show(_runtimeService->Data.AchievementProgressRewards, _runtimeService->Data.Score);
    _openedDay = 0; // its quests may have changed
    OpenDay(DayToOpen());
}

void AchievementPanelPresenter::UpdateDays() {
    int day = 0;
    for (const auto& tab : Panel()->Days) {
        ++day;
        tab->SetDay(day);
        tab->SetOpened(day <= _runtimeService->CurrentDay);
        tab->SetSelected(day == _openedDay);
        tab->SetNotificationsCount(_achievementsService->CountClaimable(day));
    }
}

int AchievementPanelPresenter::DayToOpen() const {
    for (int day = 1; day < _runtimeService->CurrentDay; ++day)
        if (_achievementsService->CountClaimable(day) > 0)
            return day;
    return _runtimeService->CurrentDay;
}

void AchievementPanelPresenter::OpenDay(int day) {
    PlaySound(SoundsGroupName::Achievements, AudioClipName::AchievementsDaySwap);
    if (day == _openedDay)
        return;
    _openedDay = day;
    UpdateDays();
    Panel()->Quests->Show(_achievementsService->QuestsOf(day));
}

void AchievementPanelPresenter::Claim(AchievementQuestRowMonoComponent& row, SharedQuest quest) {
    // Settled at once, so that another tab or the end of the game takes nothing from the player.
    ShowClaim(row, quest, _achievementsService->Claim(quest));
}

Task<> AchievementPanelPresenter::ShowClaim(Ref<AchievementQuestRowMonoComponent> row, SharedQuest quest,
                                            std::vector<SharedProgressReward> reached) {
    const Ref panel = Panel();
    const int score = _runtimeService->Data.Score;
    const CancellationToken token = panel->DestroyToken();
    co_await WasCancelled(ShowMedals(row, quest)); // the row goes when another day is opened
    token.ThrowIfCancelled();
    co_await panel->Progress->Advance(score, reached, token);
    if (_achievementsService->AllQuestsAndProgressDone()) {
        Log::Achievements::Debug("All achievements are done");
        _run->Deactivate();
    }
}

Task<> AchievementPanelPresenter::ShowMedals(Ref<AchievementQuestRowMonoComponent> row, SharedQuest quest) {
    const CancellationToken token = row->DestroyToken();
    PlaySound(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayResourceCollect);
    co_await WhenAll(row->PlayClaim(token),
                     _flyingEffectsService->PlayLinearFlyingElements(row->Medal(), Panel()->MedalTarget,
                                                                     Sprites::Get("icons/medal"), token,
                                                                     int(quest->Rewards.front()->Value())));
    token.ThrowIfCancelled();
    row->Show(*quest);
    Panel()->Quests->MoveElementToLastPosition(*row);
}

std::function<Task<>()> AchievementPanelPresenter::Giveout() const {
    return [&giveout = *_giveoutRewardsService, &panels = *_panelService] {
        panels.GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
            .Next.AreKnown = true;
        return giveout.PlayRewardsGiveout();
    };
}

Task<> AchievementPanelPresenter::Play(CancellationToken) {
    return _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .TakeOver(Panel(), Giveout());
}

Task<> AchievementPanelPresenter::OnClosed() {
    if (_giveoutRewardsService->RewardsExist())
        _globalEventsRewardsService->ApplyGiveoutLogic(Giveout());
    if (_achievementsService->AllQuestsAndProgressDone())
        _run->Deactivate();
    return PanelPresenter::OnClosed();
}

}
