#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/minislot/event/MiniSlotWarmupEntity.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::MiniSlot {

// Folded hands pay for the slot machine. A player who is at it when its time is over may stay until he
// leaves.
class MiniSlotGameContentEntity final : public GlobalEvents::GameContentEntityOf<MiniSlotWarmupEntity>,
                                        public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;

    engine::Inject<Boot::IGameModesService> _gameModesService;
};

// Makes the event known to the calendar, with its tables.
void AddMiniSlot();

}
