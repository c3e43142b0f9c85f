#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "presentation/sounds/GroupSoundsConfig.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::Hunt {

// Where a duck may swim: its row, counted from the far one, and the share of the pond's width to its left.
struct DuckSpawnPoint {
    int Row = 0;
    float Place = 0.5f;
};
BOOST_DESCRIBE_STRUCT(DuckSpawnPoint, (), (Row, Place))

struct DuckHuntConfig {
    static constexpr const char* FileName = "hunt/DuckHuntConfig";

    engine::TemplateHandle DuckActor;
    // How large the ducks of each row are.
    std::vector<float> DuckScales;
    // Each hunt takes the next of these layouts.
    std::vector<std::vector<DuckSpawnPoint>> DuckSpawnPoints;
    // Of the amount that rises over a duck that pays.
    float MoneyTextScale = 1.15f;
    // What flies from it into the shot's slot.
    engine::SpriteHandle CoinIcon;
    Ui::PanelData GamePanel;
    Presentation::SoundAddressableGroup SoundsAddressableGroup;
};
BOOST_DESCRIBE_STRUCT(DuckHuntConfig, (),
                      (DuckActor, DuckScales, DuckSpawnPoints, MoneyTextScale, CoinIcon, GamePanel,
                       SoundsAddressableGroup))

}
