#include "boot/flow/StartState.hpp"

#include "boot/flow/IGameRestart.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Boot {

using namespace engine;
using Global::PanelName;

Task<> StartState::Enter(CancellationToken token) {
    std::string failure;
    try {
        co_await Run(token);
        co_return;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        failure = error.what();
    }
    Log::Engine::Error("The start ended at \"{}\": {}", _step, failure);
    auto& presenter =
        _panelService->GetPanelPresenter<Ui::GameLoadingPanelPresenter>(PanelName::GameLoadingPanel);
    co_await presenter.WaitForRetry();
    _container->Get<IGameRestart>().Restart();
}

void StartState::SetProgress(float percent, const std::string& description) {
    _step = description;
    Log::Engine::Info("Start: {}", description);
    _panelService->GetPanelPresenter<Ui::GameLoadingPanelPresenter>(PanelName::GameLoadingPanel)
        .SetProgress(percent, description);
}

}
