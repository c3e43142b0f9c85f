#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/rewardpacks/RewardPackContainer.hpp"

namespace Features::RewardPacks {

using RewardPackWarmupEntity = GlobalEvents::WarmupEntityOf<RewardPackContainer>;

// A free gift, once a day while it is on.
class RewardPackGameContentEntity final : public GlobalEvents::GameContentEntityOf<RewardPackWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
};

// Makes the kind known to the calendar, and its table.
void AddRewardPacks();

}
