#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/globalevents/GlobalEventsGameContentEntitiesActivator.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"

namespace Features::GlobalEvents {

class GlobalEventsService final : public engine::Object, public IGlobalEventsService {
public:
    engine::Task<> Initialize() override;
    engine::Task<> ForceCancel() override;
    bool IsOpen(ContentType contentType) override;

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IGlobalEventsGameContentService> _gameContentService;
    engine::Inject<GlobalEventsGameContentEntitiesActivator> _gameContentEntitiesActivator;
    engine::Inject<RunSettlement> _settlement;
    engine::Inject<Progression::ILocalGameContentEventsService> _localGameContentEventsService;
};

}
