#pragma once

#include "engine/math/Vector.hpp"

#include <string>
#include <vector>

namespace Rewards {

// How so many rewards stand together.
struct GameEventUILayoutData {
    int ElementsCount = 0;
    int ConstraintCount = 1; // columns
    float CellsScale = 1;
    engine::Vector2 CellsOffset;
};
BOOST_DESCRIBE_STRUCT(GameEventUILayoutData, (), (ElementsCount, ConstraintCount, CellsScale, CellsOffset))

struct RewardsLayoutConfig {
    // For up to their number of rewards; the last one for all larger numbers.
    GameEventUILayoutData MinLayoutData, CenterLayoutData, MaxLayoutData;
    // For exactly their number. They come first.
    std::vector<GameEventUILayoutData> UniqueLayouts;
};
BOOST_DESCRIBE_STRUCT(RewardsLayoutConfig, (),
                      (MinLayoutData, CenterLayoutData, MaxLayoutData, UniqueLayouts))

}
