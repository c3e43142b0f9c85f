#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/magicnumber/MagicNumberDataService.hpp"
#include "features/magicnumber/MagicNumberTables.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IMergerRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::MagicNumber {

// What a full bar pays, once a run.
class MagicNumberRewardClaimService final : public engine::Object {
public:
    void Build(const std::vector<MagicNumberRewardData>& rows);
    const Rewards::RewardsList& BundleReward() const { return _bundleReward; }
    // From now on it waits in the saved queue, so nothing can take it away.
    void Claim();
    // Shows what was claimed and pays it.
    engine::Task<> Show();

private:
    Rewards::RewardsList _bundleReward;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<MagicNumberDataService> _dataService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::IMergerRewardsService> _mergerRewardsService;
};

}
