#include "features/rateus/BlackJackRateUsScenario.hpp"

#include "engine/tasks/Together.hpp"
#include "features/rateus/RateUsPanel.hpp"
#include "features/rateus/RateUsPanelPresenter.hpp"

namespace Features::RateUs {

using namespace engine;
using Global::PanelName;

Task<> BlackJackRateUsScenario::Apply(CancellationToken) {
    co_await WasCancelled(Ask()); // the panel went before the player had answered
    _queue.Remove(GlobalEvents::ContentType::Rateus);
}

Task<> BlackJackRateUsScenario::Ask() {
    const auto panel =
        co_await _panelService->OpenPanelWithPresenter<RateUsPanelPresenter>(PanelName::RateUsPanel);
    const int stars = co_await panel->Play();
    co_await _panelService->HidePanelWithAnimation(PanelName::RateUsPanel);
    _rateUsService->ConfirmShowRateUs(stars);
    if (stars > 3)
        OpenStore();
    else if (stars > 0) // he may just have closed it
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::RateusSorryPanel);
}

void BlackJackRateUsScenario::OpenStore() const {
    if (IDesktop* desktop = _store->Address.empty() ? nullptr : _desktop.Find())
        desktop->OpenLink(_store->Address + "/store/apps/details?id=" + _store->ApplicationId);
}

}
