#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Task.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <map>

namespace Rewards {

// The small picture of each kind of chest:
//     engine::Config<ChestSpritesConfig> _chestSpritesConfig;  ...
//     _chestSpritesConfig->ResolveIcon(chestType)
struct ChestSpritesConfig {
    static constexpr const char* FileName = "rewards/ChestSpritesConfig";

    engine::Task<> WarmUp(engine::CancellationToken token) const;
    // Raises std::out_of_range for what is no chest.
    const engine::SpriteHandle& ResolveIcon(MainRewardType chestType) const {
        return ChestSpriteContainers.at(chestType);
    }

    std::map<MainRewardType, engine::SpriteHandle> ChestSpriteContainers;
};
BOOST_DESCRIBE_STRUCT(ChestSpritesConfig, (), (ChestSpriteContainers))

}
