#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Rewards {

// What a reward cell of a balance table gives. The numbers stand in stored data.
enum class MainRewardType : std::int32_t {
    None = 0,
    Champion_chest = 1,
    Blue_chest = 2,
    Red_chest = 3,
    Royal_chest = 4,
    Wood_chest = 5,
    Jocker_chest = 6,
    Gift_chest = 7,
    Balloon_chest = 8,
    Dessert_chest = 9,
    Ambush_chest = 10,
    Hunters_chest = 11,
    Great_hunters_chest = 12,
    Green_chest = 13,
    Building_chest = 14,
    Money = 15,
    Energy = 16,
    EventCurrency = 17,
    Card = 19,
    HunterLeaguePoint = 20,
    RewardBundle = 21,
    FoldCurrency = 22,
    Booster_StampsFestival = 100,
    Booster_GoldenMadness = 101,
    Booster_BuildersRush = 102,
    Booster_BigDeal = 103,
};
BOOST_DESCRIBE_ENUM(MainRewardType, None, Champion_chest, Blue_chest, Red_chest, Royal_chest, Wood_chest,
                    Jocker_chest, Gift_chest, Balloon_chest, Dessert_chest, Ambush_chest, Hunters_chest,
                    Great_hunters_chest, Green_chest, Building_chest, Money, Energy, EventCurrency, Card,
                    HunterLeaguePoint, RewardBundle, FoldCurrency, Booster_StampsFestival,
                    Booster_GoldenMadness, Booster_BuildersRush, Booster_BigDeal)

constexpr bool IsChest(MainRewardType type) {
    return type >= MainRewardType::Champion_chest && type <= MainRewardType::Building_chest;
}
// Whether the cell beside it says how much; others have none there, or a name.
constexpr bool IsCounted(MainRewardType type) {
    using enum MainRewardType;
    return type == Money || type == Energy || type == EventCurrency || type == HunterLeaguePoint ||
           type == FoldCurrency;
}

}
