#pragma once

#include "features/excavation/rules/ExcavationSaveData.hpp"

namespace Features::Excavation {

// Hides stones in the ground.
struct FigureSpawner {
    // All of them, each in a free place, and marks their cells. What fits nowhere, however they lie, is left
    // out.
    static std::vector<ExcavationFigureData> Spawn(Grid& grid, const std::vector<GridPosition>& sizes);
    static bool CanPlace(const Grid& grid, const std::vector<GridPosition>& points, GridPosition position);
};

}
