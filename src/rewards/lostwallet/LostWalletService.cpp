#include "rewards/lostwallet/LostWalletService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "rewards/lostwallet/LostWalletCustomScenario.hpp"
#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Rewards {

using namespace engine;
using Features::BlackJack::IBlackJackCustomRewardsScenarioService;

Task<> LostWalletService::BringToTheTable(Features::GlobalEvents::ContentType contentType,
                                          Share<Account> account) {
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState,
                                                        _container->Token());
    _gameModesService->BlackJack()
        ->ResolveWithId<IBlackJackCustomRewardsScenarioService>(
            IBlackJackCustomRewardsScenarioService::PreRewardsScenario)
        ->Keep(contentType, _container->Create<LostWalletCustomScenario>(contentType, account));
}

void InstallLostWallet(Scope& scope) { scope.Bind<LostWalletService, ILostWalletService>(); }

void AddLostWallet() {
    Ui::PanelPresenterTypes::Add<LostWalletPanelPresenter>(Global::PanelName::LostWalletPanel);
}

}
