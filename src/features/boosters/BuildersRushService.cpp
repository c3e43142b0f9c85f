#include "features/boosters/BuildersRushService.hpp"

#include "logging/Log.hpp"

namespace Features::Boosters {

void BuildersRushService::Begin(const Rewards::BoosterReward& reward) {
    _buildersRushData = _boosterDataLoader->TypeOf<BuildersRushTypeContainer>(BoosterType::BuildersRush,
                                                                              reward.BoosterTypeName);
    Container().BindInstance(_buildersRushData); // for the panel
    const std::vector<int>& discounts = _buildersRushData.Discount;
    if (const auto buildings = _upgradeStorage->Data().ElementUpgradeData.size();
        discounts.size() < buildings)
        Log::Booster::Warn("Discounts are set for {} of {} buildings, the others cost their full price",
                           discounts.size(), buildings);
    _upgradeStorage->Discounts().SetValue(discounts);
}

}
