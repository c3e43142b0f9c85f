#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "ui/panels/PanelData.hpp"

#include <map>

namespace Features::Boosters {

// What a booster shows of itself.
struct BoosterConfig {
    engine::SpriteHandle Icon;
    // Its button's place on the table.
    GlobalEvents::ContentType ContentType{};
    Ui::PanelData PanelData;
};
BOOST_DESCRIBE_STRUCT(BoosterConfig, (), (Icon, ContentType, PanelData))

struct BoostersConfig {
    static constexpr const char* FileName = "boosters/Boosters";

    std::map<BoosterType, BoosterConfig> Boosters;
};
BOOST_DESCRIBE_STRUCT(BoostersConfig, (), (Boosters))

}
