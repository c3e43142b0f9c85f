/*
 * Runs the digging. Each tap opens one cell, first in the rules and then on the ground. If this
 * frees a figure, its stone flies to the statue; if the stage is complete as well, the giveout of
 * rewards and a new PrepareStage follow.
 */
#include "features/excavation/mode/ExcavationGameLoopState.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Excavation {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;

Task<> ExcavationGameLoopState::Enter(CancellationToken token) {
    // The token is captured by value, since the handler is called long after Enter has returned.
    _subscriptions += Presenter().Panel()->Ground->CellTapped.Subscribe(
        [this, token](GridPosition position) { OnCellClick(position, token); });
    _subscriptions += Presenter().Panel()->HomeButton->Clicked.Subscribe([this] { OnHomeButtonClick(); });
    PrepareStage();
    return {};
}

Task<> ExcavationGameLoopState::Exit(CancellationToken) {
    _subscriptions.Clear();
    return {};
}

void ExcavationGameLoopState::PrepareStage() {
    _runtimeService->Prepare();
    Presenter().ShowStage();
    Presenter().Panel()->Ground->SetInput(true);
    Presenter().Panel()->HomeButton->SetInteractable(true);
}

void ExcavationGameLoopState::OnCellClick(GridPosition position, const CancellationToken& token) {
    const ExcavationFind find = _runtimeService->Open(position);
    Presenter().Panel()->Ground->OpenCell(position);
    PlaySound(AudioClipName::MainGamePlayClickCommon);
    if (!find.Figure)
        return;
    PlaySound(AudioClipName::MainGamePlayOfferOpenLock);
    // Neither task is awaited, so the handler of the tap returns while the animation still runs.
    if (find.IsStageComplete)
        CompleteStage(*find.Figure, token);
    else
        Presenter().PlayAnimationClaimFor(*find.Figure, token); // the player digs on meanwhile
}

Task<> ExcavationGameLoopState::CompleteStage(int figure, CancellationToken token) {
    // Closed before the first wait, so that nobody can dig in the finished stage or go home while
    // the stone flies and the rewards play. PrepareStage opens both again.
    Presenter().Panel()->Ground->SetInput(false);
    Presenter().Panel()->HomeButton->SetInteractable(false);
    co_await Presenter().PlayAnimationClaimFor(figure, token);
    PlaySound(AudioClipName::MainGamePlayJingle);
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(PanelName::RewardsPanel)
        .SetupGiveout(Rewards::SpawnType::Default, Rewards::GiftType::Chest,
                      Rewards::RewardsPanelCurrencyViewType::DontShow); // there is no counter here
    co_await _giveoutRewardsService->PlayRewardsGiveout().Under(token);
    PrepareStage();
}

Task<> ExcavationGameLoopState::OnHomeButtonClick() {
    // Cleared before the wait, so that a second click while the screen is being covered does not
    // start the same way home again.
    _subscriptions.Clear();
    // Never read, but held until the change of state is over.
    const auto clouds = co_await _loadingScreen->Cover();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

}
