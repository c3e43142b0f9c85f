#pragma once

#include "features/excavation/rules/ExcavationConfig.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

#include <optional>

namespace Features::Excavation {

struct Cell {
    GridPosition Position;
    bool IsOccupied = false; // something lies there
    bool IsOpen = false;
};
BOOST_DESCRIBE_STRUCT(Cell, (), (Position, IsOccupied, IsOpen))

struct Grid {
    std::vector<std::vector<Cell>> Cells; // by column, then row
};
BOOST_DESCRIBE_STRUCT(Grid, (), (Cells))

struct Figure {
    std::vector<GridPosition> CellPoints; // from the cell at its corner
    bool IsClaimed = false;
};
BOOST_DESCRIBE_STRUCT(Figure, (), (CellPoints, IsClaimed))

struct ExcavationFigureData {
    GridPosition Position;
    Figure FigureData;
};
BOOST_DESCRIBE_STRUCT(ExcavationFigureData, (), (Position, FigureData))

struct GridSaveData {
    std::optional<Excavation::Grid> Grid; // none between two stages
};
BOOST_DESCRIBE_STRUCT(GridSaveData, (), (Grid))

struct ExcavationSaveData {
    int CurrentStageIndex = 0;
    GridSaveData GridData;
    std::vector<ExcavationFigureData> FigureData; // one for each of the stage's figures
    int CompletedStages = 0;                      // of all times
};
BOOST_DESCRIBE_STRUCT(ExcavationSaveData, (), (CurrentStageIndex, GridData, FigureData, CompletedStages))

struct ExcavationStorageData {
    Excavation::ExcavationSaveData ExcavationSaveData;
};
BOOST_DESCRIBE_STRUCT(ExcavationStorageData, (), (ExcavationSaveData))

// The stored object.
class ExcavationNakamaSaveLoadService final : public SaveSystem::SaveLoadServiceBase<ExcavationStorageData> {
public:
    ExcavationNakamaSaveLoadService() : SaveLoadServiceBase("Event", "Excavation") {}
};

}
