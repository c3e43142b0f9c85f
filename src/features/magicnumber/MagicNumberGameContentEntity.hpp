#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/magicnumber/IMagicNumberGameContentEntity.hpp"
#include "features/magicnumber/MagicNumberWarmupEntity.hpp"

namespace Features::MagicNumber {

// Hands that end on one number fill a bar, and the full bar pays.
class MagicNumberGameContentEntity final : public GlobalEvents::GameContentEntityOf<MagicNumberWarmupEntity>,
                                           public IMagicNumberGameContentEntity,
                                           public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;

    int MagicNumber() const override { return LocalWarmupEntity().DefinitionData().Number; }

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;

    // For the kingdom that the player is in by now.
    void BuildPrize();

    engine::Inject<Kingdom::IBiomeService> _biomeService;
};

// Makes the kind known to the calendar, with its tables, views and panel.
void AddMagicNumber();

}
