#pragma once

#include "engine/drawing/Sprites.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Collections {

// Large and closed, in the kind's own colours.
inline engine::SpriteHandle ChestPicture(Rewards::MainRewardType chestType) {
    return engine::Sprites::Get("boxes/chest_" + std::to_string(int(chestType)));
}
inline engine::SpriteHandle OpenChestPicture(Rewards::MainRewardType chestType) {
    return engine::Sprites::Get("boxes/chest_" + std::to_string(int(chestType)) + "_open");
}

}
