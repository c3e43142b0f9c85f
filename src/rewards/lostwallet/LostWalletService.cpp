#include "rewards/lostwallet/LostWalletService.hpp"

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "rewards/lostwallet/LostWalletCustomScenario.hpp"
#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Rewards {

using namespace engine;

Task<> LostWalletService::BringToTheTable(Features::GlobalEvents::ContentType contentType,
                                          Share<Account> account) {
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(_container->Token());
    queue.Keep(contentType, _container->Create<LostWalletCustomScenario>(contentType, account));
}

void InstallLostWallet(Scope& scope) { scope.Bind<LostWalletService, ILostWalletService>(); }

void AddLostWallet() {
    Ui::PanelPresenterTypes::Add<LostWalletPanelPresenter>(Global::PanelName::LostWalletPanel);
}

}
