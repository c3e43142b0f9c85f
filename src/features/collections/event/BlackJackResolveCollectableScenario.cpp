#include "features/collections/event/BlackJackResolveCollectableScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/collections/panel/CollectableCompletePanel.hpp"
#include "features/collections/panel/CollectableCompleteSetPanel.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Collections {

using namespace engine;
using Global::PanelName;

Task<> BlackJackResolveCollectableScenario::Apply(CancellationToken token) {
    StopAutoRoll();
    while (const auto indexSet = _collectableService->FindCompleteSet())
        co_await CompleteSet(*indexSet, token);
    if (_collectableService->HasCompleteBook())
        co_await CompleteBook(token);
}

void BlackJackResolveCollectableScenario::StopAutoRoll() {
    if (const auto& table = _gameModesService->BlackJack())
        table->Resolve<BlackJack::IAutoRollService>()->AutoRollEnabled().SetValue(false);
}

Task<> BlackJackResolveCollectableScenario::CompleteSet(int indexSet, CancellationToken token) {
    const Rewards::RewardsList rewards = _collectableService->ClaimSet(indexSet);
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenter<CollectableCompleteSetPanelPresenter>(
            PanelName::CollectableCompleteSetPanel);
    presenter->Panel()->ShowSet(_runtimeData->Sets()[std::size_t(indexSet)]);
    co_await GiveOut(PanelName::CollectableCompleteSetPanel, presenter->Panel(), rewards, token);
}

Task<> BlackJackResolveCollectableScenario::CompleteBook(CancellationToken token) {
    const Rewards::RewardsList rewards = _collectableService->ClaimBook();
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenter<CollectableCompleteBookPanelPresenter>(
            PanelName::CollectableCompleteBookPanel);
    presenter->Panel()->ShowWhatFollows(_runtimeData->Album.CompletedAllSetsReward);
    co_await GiveOut(PanelName::CollectableCompleteBookPanel, presenter->Panel(), rewards, token);
}

Task<> BlackJackResolveCollectableScenario::GiveOut(PanelName panelName, Ref<CollectableCompletePanel> panel,
                                                    Rewards::RewardsList rewards, CancellationToken token) {
    panel->ShowRewards(rewards);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              Presentation::AudioClipName::MainGamePlayJingle,
                              Presentation::SoundType::Sound);
    co_await panel->CollectButton->WaitForClick(token);
    auto& window = _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(PanelName::RewardsPanel);
    window.Next.AreKnown = true;
    const Task<> giveout = _giveoutRewardsService->PlayRewardsGiveout();
    co_await window.CoverOrEnd(giveout);
    co_await _panelService->HidePanelForce(panelName);
    co_await giveout;
    if (CanBePlayed()) // the next window would cover the counters
        co_await _flyingEffectsService->WaitForLast(token);
}

}
