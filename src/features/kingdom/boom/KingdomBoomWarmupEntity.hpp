#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/kingdom/boom/KingdomBoomTables.hpp"

namespace Features::Kingdom {

class KingdomBoomWarmupEntity final : public GlobalEvents::WarmupEntityOf<KingdomBoomDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const KingdomBoomRewardBundlesData& RewardsBundle() const { return *_rewardsBundle; }

private:
    const KingdomBoomRewardBundlesData* _rewardsBundle = nullptr;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
