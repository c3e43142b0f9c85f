#pragma once

#include "engine/base/Event.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/boosters/IBuildersRushService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"

#include <optional>

namespace Features::Kingdom {

// What building costs during a visit: less while a Builders Rush runs, also one that the player buys there.
class BuildMetaPrices final : public engine::Object {
public:
    engine::Event<> Changed;

    // Keeps the prices right until the visit ends.
    engine::Task<> Follow(engine::CancellationToken visit);
    // Percent; none while there are no discounts.
    std::optional<int> DiscountOf(int buildingIndex) const;

private:
    engine::Ref<Boosters::IBuildersRushService> BuildersRush() const;

    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
};

}
