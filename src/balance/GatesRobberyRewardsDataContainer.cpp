/*
 * Picks which gates pay in a robbery.
 */
#include "balance/GatesRobberyRewardsDataContainer.hpp"

namespace Balance {

std::vector<float> GatesRobberyRewardData::SharesFor(float percent) const {
    std::vector<float> ordered = PercentsRewards;
    std::ranges::stable_sort(ordered, std::greater());
    std::vector<float> shares;
    float missing = percent;
    // For 50 percent and shares of 60, 30, 15 and 10, it skips 60 and takes 30, 15 and 10, which
    // makes 55.
    for (const float share : ordered)
        if (missing > 0 && share < percent) {
            shares.push_back(share);
            missing -= share;
        }
    return shares;
}

}
