#pragma once

#include "features/globalevents/GameContentEntity.hpp"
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

}
