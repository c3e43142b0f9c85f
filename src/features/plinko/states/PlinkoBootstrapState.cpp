#include "features/plinko/states/PlinkoBootstrapState.hpp"

#include "features/plinko/states/PlinkoPrepareState.hpp"

#include <array>

namespace Features::Plinko {

using namespace engine;
using Global::PanelLocation;
using Global::PanelName;

Task<> PlinkoBootstrapState::Enter(CancellationToken token) {
    const std::array panels{Ui::PanelData{PanelName::PlinkoGamePanel, PanelLocation::Default, false,
                                          Boot::AssetReference("templates/plinko/PlinkoGamePanel")},
                            Ui::PanelData{PanelName::PlinkoInfoPanel, PanelLocation::PopUp, true,
                                          Boot::AssetReference("templates/plinko/PlinkoInfoPanel")}};
    for (const Ui::PanelData& panel : panels)
        _panels += co_await _panelStorage->Add(panel, *_container, token);
    _plinkoChain->Initialize();
    _boostRewardGiver->Initialize();
    if (_dataService->SaveData().ProgressRewards.empty())
        _dataService->SetupProgressRewards();
    if (_round->IsBallInPlay())
        _multiplyBallsService->Choose(_dataService->SaveData().Drop.Balls);
    _panelService->HidePanelForce(PanelName::CommonPanel);
    Scene().EnableScene();
    co_await _panelService->OpenPanelWithPresenterHidden<PlinkoGamePanelPresenter>(
        PanelName::PlinkoGamePanel);
    StateMachine().ConfirmInitialization();
    co_await EnterNext<PlinkoPrepareState>(token);
}

}
