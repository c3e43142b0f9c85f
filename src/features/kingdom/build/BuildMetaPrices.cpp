#include "features/kingdom/build/BuildMetaPrices.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::Kingdom {

using namespace engine;
using Boosters::BoosterType;
using Boosters::IBuildersRushService;

Task<> BuildMetaPrices::Follow(CancellationToken visit) {
    for (;;) {
        const auto rush = BuildersRush();
        for (BiomeElementUpgradeData& building : _upgradeStorage->Data().ElementUpgradeData)
            building.PriceMultiplier = rush ? rush->GetPriceMultiplier(building.Index) : 1;
        Changed.Raise();
        co_await Until([this, isCheap = bool(rush)] { return bool(BuildersRush()) != isCheap; }, visit);
    }
}

std::optional<int> BuildMetaPrices::DiscountOf(int buildingIndex) const {
    const auto rush = BuildersRush();
    return rush ? std::optional(rush->GetDiscount(buildingIndex)) : std::nullopt;
}

Ref<IBuildersRushService> BuildMetaPrices::BuildersRush() const {
    const auto* boosters = _globalBoosterService.Find();
    const auto booster = boosters ? boosters->GetService(BoosterType::BuildersRush) : nullptr;
    return dynamic_cast<IBuildersRushService*>(booster.Get());
}

}
