#pragma once

#include "features/boosters/BoosterDataLoader.hpp"
#include "features/boosters/BoosterService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"

namespace Features::Boosters {

// Cheaper buildings.
class BuildersRushService final : public BoosterService {
public:
    BuildersRushService() : BoosterService(BoosterType::BuildersRush) {}

private:
    void Begin(const Rewards::BoosterReward& reward) override;
    void End() override { _upgradeStorage->Discounts().SetValue({}); }

    BuildersRushTypeData _buildersRushData;
    engine::Inject<BoosterDataLoader> _boosterDataLoader;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
};

}
