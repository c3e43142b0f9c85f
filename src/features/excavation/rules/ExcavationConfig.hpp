#pragma once

#include "engine/drawing/Sprite.hpp"
#include "rewards/model/RewardBase.hpp"

#include <map>

namespace Features::Excavation {

// A cell's column, and its row from the top.
struct GridPosition {
    int x = 0;
    int y = 0;
    bool operator==(const GridPosition&) const = default;
};
BOOST_DESCRIBE_STRUCT(GridPosition, (), (x, y))

// A kind of stone. It fills all cells of its size.
struct FigureKind {
    engine::SpriteHandle Picture; // in the ground
    engine::SpriteHandle Diamond; // in the statue
    GridPosition Size{1, 1};
};
BOOST_DESCRIBE_STRUCT(FigureKind, (), (Picture, Diamond, Size))

struct StageData {
    GridPosition GridSize;
    std::vector<std::string> Figures; // by their kinds, one for each setting of the statue
    Rewards::RewardsList Rewards;
    engine::SpriteHandle Chest; // on the way above the statue
};
BOOST_DESCRIBE_STRUCT(StageData, (), (GridSize, Figures, Rewards, Chest))

struct ExcavationConfig {
    static constexpr const char* FileName = "excavation/Excavation";

    std::map<std::string, FigureKind> Figures;
    std::vector<StageData> Stages; // after the last one the first begins anew
};
BOOST_DESCRIBE_STRUCT(ExcavationConfig, (), (Figures, Stages))

}
