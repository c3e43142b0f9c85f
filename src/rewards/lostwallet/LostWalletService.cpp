#include "rewards/lostwallet/LostWalletService.hpp"

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Rewards {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> LostWalletService::PaySoon() {
    const auto scenario = _container->Create<LostWalletCustomScenario>(ContentType::Plinko);
    if (!scenario->IsAnythingLost())
        co_return;
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(_container->Token());
    if (!_waiting) {
        _waiting = &*scenario;
        queue.Keep(ContentType::Plinko, scenario);
    }
    co_await queue.PlaySoon();
}

void InstallLostWallet(Scope& scope) { scope.Bind<LostWalletService, ILostWalletService>(); }

void AddLostWallet() {
    Ui::PanelPresenterTypes::Add<LostWalletPanelPresenter>(Global::PanelName::LostWalletPanel);
}

}
