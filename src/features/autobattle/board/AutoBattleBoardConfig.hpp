#pragma once

#include "engine/templates/Templates.hpp"

namespace Features::AutoBattle {

struct AutoBattleBoardConfig {
    static constexpr const char* FileName = "autobattle/Board";

    engine::TemplateHandle Level, Card;
    double TransitSeconds = 1.6; // from one level to the next
};
BOOST_DESCRIBE_STRUCT(AutoBattleBoardConfig, (), (Level, Card, TransitSeconds))

}
