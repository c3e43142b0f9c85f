#include "features/blackjack/states/BlackJackLazyInitializationState.hpp"

#include "logging/Log.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Features::BlackJack {

using namespace engine;
using Global::PanelName;

Task<> BlackJackLazyInitializationState::Enter(CancellationToken) {
    try {
        co_await Initialize();
        _loading.Complete();
        StateMachine().ConfirmInitialization();
        co_return;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Gameplay::Error("The blackjack table could not be loaded: {}", error.what());
    }
    co_await OfferRestart();
}

Task<> BlackJackLazyInitializationState::Initialize() {
    _combosCalculator->Initialize();
    PrepareOutcomes();
    _screen->Initialize();
    _nextDeckStorage->Initialize();
    _earlyBet->Listen();
    co_await _screen->WarmUp(MachineToken());
}

void BlackJackLazyInitializationState::PrepareOutcomes() {
    _processData->CleanUpCap();
    _chainSave = _balanceSaveLoadService->Register(*_chain);
    _balanceSaveLoadService->Load(*_chain);
    _chain->AttemptSwitchChain();
    _chain->InitializeProcesses();
    _chain->Save();
}

Task<> BlackJackLazyInitializationState::OfferRestart() {
    auto& loadingPanel =
        _panelService->GetPanelPresenter<Ui::GameLoadingPanelPresenter>(PanelName::GameLoadingPanel);
    co_await loadingPanel.WaitForRetry();
    _gameRestart->Restart();
}

}
