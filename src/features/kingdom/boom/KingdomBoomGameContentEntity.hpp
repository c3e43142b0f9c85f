#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/kingdom/boom/KingdomBoomWarmupEntity.hpp"

namespace Features::Kingdom {

// While it is on, the first kingdom that the player finishes pays a prize of its own.
class KingdomBoomGameContentEntity final : public GlobalEvents::GameContentEntityOf<KingdomBoomWarmupEntity>,
                                           public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
};

// Makes the kind known to the calendar, with its tables and its panel.
void AddKingdomBoom();

}
