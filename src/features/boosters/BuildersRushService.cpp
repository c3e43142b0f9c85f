#include "features/boosters/BuildersRushService.hpp"

#include "logging/Log.hpp"

namespace Features::Boosters {

int BuildersRushService::GetDiscount(int buildingIndex) const {
    const auto& discounts = _buildersRushData.Discount;
    if (buildingIndex >= 0 && buildingIndex < std::ssize(discounts))
        return discounts[std::size_t(buildingIndex)];
    Log::Booster::Warn("No discount is set for building {}, it costs its full price", buildingIndex);
    return 0;
}

}
