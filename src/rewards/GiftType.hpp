#pragma once

#include "engine/reflection/Describe.hpp"

namespace Rewards {

// The box that opens when rewards are revealed.
enum class GiftType {
    None = 0,
    Chest = 1,
    BlueYellowGiftBox = 2,
    BlueGreenGiftBox = 3,
    RedBlueGiftBox = 4,
    PurpleGreenGiftBox = 5
};
BOOST_DESCRIBE_ENUM(GiftType, None, Chest, BlueYellowGiftBox, BlueGreenGiftBox, RedBlueGiftBox,
                    PurpleGreenGiftBox)

}
