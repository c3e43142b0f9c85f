#include "features/eventbar/BlackJackEventRewardsScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/eventbar/EventBarReward.hpp"
#include "features/eventbar/EventPointsBarRewardsMonoComponent.hpp"
#include "features/eventbar/IPointsBarCounter.hpp"
#include "foundation/scene/Actor.hpp"
#include "foundation/tasks/PendingTaskTracker.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "tools/api/SimulationCustomData.hpp"

namespace Features::EventBar {

using namespace engine;
using BlackJack::IResourceViewForEffectsComponent;
using enum Presentation::AudioClipName;

Task<> BlackJackEventRewardsScenario::Apply(CancellationToken token) {
    _eventBarRuntimeService->SetHasHearts(false);
    if (_eventBarRuntimeService->Awaiter().IsWorking()) // the hearts are still flying
        co_await While([this] { return _eventBarRuntimeService->Awaiter().IsWorking(); }, token);
    co_await FillBar().Under(token);
    if (_eventBarRewardsService->CanGetReward())
        co_await CheckRewards(token);
}

Task<> BlackJackEventRewardsScenario::FillBar() {
    PlaySound(EventBarProgressMovement);
    if (const auto landing = Bar<IResourceViewForEffectsComponent>())
        landing->Play();
    if (const auto counter = Bar<IPointsBarCounter>())
        co_await counter->UpdateView(Duration(_eventBarRewardsService->CanGetNextReward()));
}

Task<> BlackJackEventRewardsScenario::CheckRewards(CancellationToken token) {
    co_await ClimbSteps(token);
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupTitle(_warmup->EventConfig().RewardsTitle);
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Task<> BlackJackEventRewardsScenario::ClimbSteps(CancellationToken token) {
    const std::shared_ptr<void> haste = _haste->Allow();
    GrowingPace pace;
    while (_eventBarRewardsService->CanGetReward()) {
        ClaimStep();
        PlaySound(EventBarProgressReward);
        pace.Next();
        co_await ShowNextStep(token);
    }
    co_await Pause(0.4, token);
}

void BlackJackEventRewardsScenario::ClaimStep() {
    const Rewards::RewardsList rewards = _eventBarRewardsService->Claim();
    _analyticService->EventBarClaimReward(_eventBarService->EventProgressRewardIndex());
    const auto entry = std::make_shared<Tools::SimulationCustomData>();
    entry->Description = "Game Event Rewards";
    entry->Rewards = rewards;
    _gameSimulator->AddLog(entry);
}

Task<> BlackJackEventRewardsScenario::ShowNextStep(CancellationToken token) {
    const auto rewards = Bar<EventPointsBarRewardsMonoComponent>();
    const auto counter = Bar<IPointsBarCounter>();
    if (!rewards || !counter)
        co_return;
    co_await rewards->PlayCompleteEffect(token);
    co_await rewards->PlayRewardClose(token);
    rewards->Init(_eventBarRewardsService->CurrentReward().Rewards);
    counter->ResetFillBar();
    const Task<> opening = rewards->PlayRewardOpen(token);
    if (_eventBarService->EventProgressCounter() > 0)
        PlaySound(EventBarProgressMovement);
    co_await counter->UpdateView(Duration(_eventBarRewardsService->CanGetReward())).Under(token);
    co_await opening;
}

template <class Part>
Ref<Part> BlackJackEventRewardsScenario::Bar() const {
    const auto& bar =
        _gameModesService->BlackJack()->Resolve<BlackJack::IBlackJackRuntimeService>()->EventBar();
    return bar ? bar->ResolveMonoComponent<Part>() : nullptr;
}

float BlackJackEventRewardsScenario::Duration(bool isFollowed) const {
    return _eventBarService->UIUpdateDuration() * (isFollowed ? 0.45f : 1);
}

void BlackJackEventRewardsScenario::PlaySound(Presentation::AudioClipName clip) const {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::EventBar, clip, Presentation::SoundType::Sound);
}

}
