#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/handevents/IMagicNumberGameContentEntity.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/magicnumber/MagicNumberTables.hpp"

namespace Features::MagicNumber {

class MagicNumberWarmupEntity final : public GlobalEvents::WarmupEntityOf<MagicNumberDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const std::vector<MagicNumberRewardData>& RewardData() const { return _rewardData; }
    // In the kingdom in which the run was loaded.
    int MaxPoints() const { return _maxPoints; }

private:
    std::vector<MagicNumberRewardData> _rewardData;
    int _maxPoints = 0;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
};

// Hands that end on one number fill a bar, and the full bar pays.
class MagicNumberGameContentEntity final : public GlobalEvents::GameContentEntityOf<MagicNumberWarmupEntity>,
                                           public HandEvents::IMagicNumberGameContentEntity,
                                           public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;

    int MagicNumber() const override { return LocalWarmupEntity().DefinitionData().Number; }

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    // What the full bar has won waits in the give-out already.
    engine::Task<> PayRest() override { return {}; }
    engine::Task<> ProcessInitializationLogic() override;
};

// Makes the kind known to the calendar, with its tables, views and panel.
void AddMagicNumber();

}
