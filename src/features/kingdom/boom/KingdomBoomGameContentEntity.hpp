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

// While it is on, the first kingdom that the player finishes pays a prize of its own.
class KingdomBoomGameContentEntity final : public GlobalEvents::GameContentEntityOf<KingdomBoomWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
};

// Makes the kind known to the calendar, with its tables and its panel.
void AddKingdomBoom();

}
