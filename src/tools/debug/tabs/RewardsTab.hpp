#pragma once

#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/collections/IChestDataService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "tools/debug/DebugSection.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

class RewardsTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Boosters(), CoinsAndEnergy(), Chests()}; }

private:
    DebugSection Boosters();
    DebugSection CoinsAndEnergy();
    DebugSection Chests();
    engine::Task<> Switch(Features::Boosters::BoosterType booster, std::string id);
    engine::Task<> GiveChests(DebugValues counts);
    engine::Task<> Give(Rewards::RewardsList rewards, std::string source);

    engine::Inject<Features::Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Features::Collections::IChestDataService> _chestDataService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
