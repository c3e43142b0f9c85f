#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprites.hpp"
#include "rewards/views/ChestSpritesConfig.hpp"

namespace Features::Collections {

// The large picture of a kind of chest. It has the small one's name in a folder of its own.
inline engine::SpriteHandle ChestPicture(Rewards::MainRewardType chestType, const std::string& state = "") {
    const std::string small = engine::Config<Rewards::ChestSpritesConfig>()->ResolveIcon(chestType)->Address;
    return engine::Sprites::Get("boxes" + small.substr(small.find('/')) + state);
}

}
