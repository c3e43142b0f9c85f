#include "features/offers/packs/OfferStarterPackObserver.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/offers/packs/OfferStarterPackGameContentEntity.hpp"
#include "features/progression/achievements/LocalEventsDataContainer.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Features::Offers {

using namespace engine;
using Foundation::CurrentTime;
using GlobalEvents::ContentType;

void InstallStarterPack(Scope& scope) {
    scope.Bind<OfferStarterPackSaveLoadService>();
    scope.Bind<OfferStarterPackObserver, IOfferStarterPackObserver>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<OfferStarterPackSaveLoadService, OfferStarterPackObserver>();
    start.At(Boot::StartMoment::StarterPack, &IOfferStarterPackObserver::Initialize);
}

Task<> OfferStarterPackObserver::Initialize() {
    _data.StartDateTime = _data.StartDateTime.Earliest();
    const auto& localEvents = Balance::TableOf<Progression::LocalEventsDataContainer>(*_globalBalanceService);
    const auto* row = localEvents.Get(ContentType::OfferStarterPack);
    if (!row || IsClaimed() || !_gameConfigProvider->GameConfigData().ShopEnable)
        co_return;
    _contentId = row->GameContentID;
    _context = row->Context;
    _days += _globalTimeService->NextDayStarted().Subscribe([this] { _canShowToday = true; });
    if (!IsInItsKingdoms())
        co_return WatchKingdom();
    _canShowToday = !IsInWindow() && DateTime(_data.StartDateTime).Date() != CurrentTime::Now().Date();
    if (!IsInWindow())
        co_return;
    co_await InitializeStarterPack();
    if (const auto run = _globalEventsGameContentService->GetEntity<OfferStarterPackGameContentEntity>())
        run->ShowAtTable();
}

bool OfferStarterPackObserver::IsInWindow() const {
    const DateTime now = CurrentTime::Now();
    return _data.StartDateTime <= now && now < _data.EndDateTime;
}

bool OfferStarterPackObserver::IsInItsKingdoms() const {
    const auto* definition =
        Balance::TableOf<OfferStarterPackDefinitionContainer>(*_globalBalanceService).Get(_contentId);
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    return definition && definition->StartLocationNumber <= kingdom &&
           kingdom <= definition->EndLocationNumber;
}

void OfferStarterPackObserver::WatchKingdom() {
    _kingdom += _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) {
        if (!IsInItsKingdoms())
            return;
        _canShowToday = true;
        _kingdom.Clear();
    });
}

Task<> OfferStarterPackObserver::TryToInitializeAndShow() {
    if (!_canShowToday || IsClaimed() ||
        _globalEventsGameContentService->GetEntity<OfferStarterPackGameContentEntity>())
        co_return;
    _canShowToday = false;
    co_await InitializeStarterPack();
    if (const auto run = _globalEventsGameContentService->GetEntity<OfferStarterPackGameContentEntity>())
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(run->PanelName());
}

Task<> OfferStarterPackObserver::InitializeStarterPack() {
    if (!IsInWindow()) {
        _data.StartDateTime = CurrentTime::Now();
        _data.EndDateTime = CurrentTime::Now() + std::chrono::hours(1);
        co_await _saveLoadService->Save();
    }
    co_await _globalEventsGameContentService->Activate(
        {ContentType::OfferStarterPack, _contentId, _data.StartDateTime, _data.EndDateTime, _context});
}

Task<> OfferStarterPackObserver::ConfirmBuy() {
    _data.IsClaimed = true;
    _analyticService->EndEvent(_contentId);
    return _saveLoadService->Save();
}

}
