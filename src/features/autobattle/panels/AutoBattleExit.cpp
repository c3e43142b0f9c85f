#include "features/autobattle/panels/AutoBattleExit.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/autobattle/panels/AutoBattleLoadingPanel.hpp"
#include "features/autobattle/panels/AutoBattleLoadingPanelPresenter.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Features::AutoBattle {

using namespace engine;
using Boot::GlobalState;
using Global::PanelName;

Task<> AutoBattleExit::Leave() {
    if (_leaving.IsFinished())
        _leaving = Go();
    return _leaving;
}

Task<> AutoBattleExit::Go() {
    if (_gameStateMachine->CurrentState() != GlobalState::LoadAutoBattleState)
        co_return;
    StopBattle(); // also in the middle of a turn, which is decided and stored
    co_await ShowCover();
    StopBattle(); // one that was still loading has begun under the cover
    ClosePanels();
    _rewardGiver->GiveOutBag();
    co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
    co_await _panelService->HidePanelWithAnimation(PanelName::AutoBattleLoadingPanel);
}

void AutoBattleExit::StopBattle() {
    const auto& battle = _gameModesService->AutoBattle();
    if (battle && !battle->CancellationToken().IsCancelled())
        battle->StopMachine();
}

void AutoBattleExit::ClosePanels() {
    for (const PanelName panel :
         {PanelName::AutoBattleShopPanel, PanelName::AutoBattleRulesPanel,
          PanelName::AutoBattleChooseRewardPanel, PanelName::AutoBattleFortuneWheelPanel,
          PanelName::AutoBattleLevelCompleteRewardsPanel, PanelName::AutoBattleFightPanel})
        if (_panelService->IsOpen(panel))
            _panelService->HidePanelForce(panel);
    HideCover();
}

Task<> AutoBattleExit::ShowCover() {
    if (_panelService->IsOpen(PanelName::AutoBattleLoadingPanel)) // for a player who is still on his way in
        co_return co_await _panelService
            ->GetPanelPresenter<AutoBattleLoadingPanelPresenter>(PanelName::AutoBattleLoadingPanel)
            .Show();
    const auto cover = co_await _panelService->OpenPanelWithPresenter<AutoBattleLoadingPanelPresenter>(
        PanelName::AutoBattleLoadingPanel);
    const auto animations = cover->Panel()->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>();
    co_await While([animations] { return animations && animations->IsPlaying(); });
}

Task<> AutoBattleExit::HideCover() {
    return _leaving.IsFinished() ? _panelService->HidePanelWithAnimation(PanelName::AutoBattleLoadingPanel)
                                 : Task<>();
}

}
