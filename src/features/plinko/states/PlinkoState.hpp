#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"
#include "features/plinko/panel/PlinkoGamePanelPresenter.hpp"
#include "foundation/states/StateMachine.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Plinko {

// The base of the mode's steps.
class PlinkoState : public Foundation::State {
protected:
    PlinkoSceneGameComponentsProvider& Scene() const { return _sceneService->GameSceneComponentsProvider(); }
    PlinkoGamePanelPresenter& Presenter() const {
        return _panelService->GetPanelPresenter<PlinkoGamePanelPresenter>(Global::PanelName::PlinkoGamePanel);
    }
    void PlaySound(Presentation::AudioClipName clip,
                   Presentation::SoundType type = Presentation::SoundType::Sound) const {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::PlinkoEventMode, clip, type);
    }

    // Takes a bet that the balls pay, and offers more of them when they didn't pay the last one and can still
    // win prizes.
    engine::Task<> RefitBet() {
        if (_multiplyBallsService->UpdateValue() || _dataService->AreAllPrizesWon())
            return {};
        return _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::PlinkoShopPanel);
    }

    // The board has the whole attention: what stands above it is hidden before, and comes back at the end.
    engine::Task<> Celebrate(engine::CancellationToken token) {
        PlaySound(Presentation::AudioClipName::PlinkoBallDropInCenterHole);
        co_await Scene().PlayWinCelebrationEffects(token);
        Presenter().Show();
    }

    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<PlinkoRound> _round;
    engine::Inject<PlinkoMultiplyBallsService> _multiplyBallsService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<Boot::IAnalyticService> _analyticService;

private:
    engine::Inject<Boot::ISceneService<PlinkoSceneGameComponentsProvider>> _sceneService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
