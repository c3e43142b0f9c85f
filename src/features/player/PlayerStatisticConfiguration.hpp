#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "features/player/PlayerStatisticType.hpp"

#include <map>

namespace Features::Player {

struct PlayerStatisticConfiguration {
    static constexpr const char* FileName = "player/PlayerStatisticConfiguration";

    engine::TemplateHandle StatisticActor;
    std::map<PlayerStatisticType, engine::SpriteHandle> Icons;
};
BOOST_DESCRIBE_STRUCT(PlayerStatisticConfiguration, (), (StatisticActor, Icons))

}
