#include "features/rateus/RateUsService.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/rateus/BlackJackRateUsScenario.hpp"
#include "features/rateus/RateUsAnimationMonoComponent.hpp"
#include "features/rateus/RateUsPanel.hpp"
#include "features/rateus/RateUsPanelPresenter.hpp"
#include "features/rateus/RateUsSorryPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::RateUs {

using namespace engine;
using Global::PanelName;

bool RateUsService::NeedToShowRateUs() const {
    return !_publisherSdk->WasRatePopupShown() && _biomeService->GetCurrentKingdomLevel() > 1;
}

void RateUsService::ConfirmShowRateUs(int stars) { _publisherSdk->ShowRatePopup(stars); }

Task<> RateUsService::AddScenarioToBlackJack(CancellationToken token) {
    if (_publisherSdk->WasRatePopupShown())
        co_return;
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(std::move(token));
    queue.Keep(GlobalEvents::ContentType::Rateus, _container->Create<BlackJackRateUsScenario>(queue));
}

void InstallRateUs(Scope& scope) {
    scope.Bind<RateUsService>();
    scope.Get<Boot::StartPlan>().Beside(Boot::StartMoment::TableScenarios,
                                        &RateUsService::AddScenarioToBlackJack);
}

void AddRateUsPanels() {
    ComponentTypes::Add<RateUsAnimationMonoComponent>();
    Ui::PanelPresenterTypes::Add<RateUsPanelPresenter>(PanelName::RateUsPanel);
    Ui::PanelPresenterTypes::Add<RateUsSorryPanelPresenter>(PanelName::RateusSorryPanel);
}

}
