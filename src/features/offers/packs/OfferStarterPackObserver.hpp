#pragma once

#include "backend/GlobalTimeService.hpp"
#include "balance/IGameConfigProvider.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/IAnalyticService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/offers/IOfferStarterPackObserver.hpp"
#include "foundation/values/Moment.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Offers {

struct OfferStarterPackStorageData {
    // The last hour in which it was offered.
    Foundation::Moment StartDateTime;
    Foundation::Moment EndDateTime;
    bool IsClaimed = false;
};
BOOST_DESCRIBE_STRUCT(OfferStarterPackStorageData, (), (StartDateTime, EndDateTime, IsClaimed))

class OfferStarterPackSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<OfferStarterPackStorageData> {
public:
    OfferStarterPackSaveLoadService() : SaveLoadServiceBase("Shop", "OfferStarterPack") {}
};

// Keeps the starter pack's record for the player's whole life, whatever runs come and go.
class OfferStarterPackObserver final : public engine::Object,
                                       public IOfferStarterPackObserver,
                                       public SaveSystem::ISaveReader<OfferStarterPackStorageData>,
                                       public SaveSystem::ISaveWriter<OfferStarterPackStorageData> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> TryToInitializeAndShow() override;

    bool IsClaimed() const { return _data.IsClaimed; }
    // It is never offered again.
    engine::Task<> ConfirmBuy();

    void ReadSave(const OfferStarterPackStorageData* data) override {
        _data = data ? *data : OfferStarterPackStorageData();
    }
    void WriteSave(OfferStarterPackStorageData& saveData) override { saveData = _data; }

private:
    bool IsInWindow() const;
    bool IsInItsKingdoms() const;
    void WatchKingdom();
    // Goes on with the hour that has begun, or begins one.
    engine::Task<> InitializeStarterPack();

    OfferStarterPackStorageData _data;
    std::string _contentId, _context;
    bool _canShowToday = false;
    engine::Subscriptions _days, _kingdom;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<BackEnd::IGlobalTimeService> _globalTimeService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<OfferStarterPackSaveLoadService> _saveLoadService;
};

void InstallStarterPack(engine::Scope& scope);

}
