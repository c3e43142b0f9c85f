/*
 * Builds the field of a stage and takes covers and stones away from it. Show removes the old
 * objects and sets _gridSize and _cellSide before it spawns anything, because Place computes with
 * both. OpenCell and TakeFigure find their objects by position in _cells and _figures, so these
 * lists must keep an entry even for what is already open or claimed.
 */
#include "features/excavation/mode/ExcavationGroundMonoComponent.hpp"

#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Fades.hpp"

#include <fmt/format.h>

namespace Features::Excavation {

using namespace engine;

namespace {

// Until all covers stand; before that nobody may see what they hide.
constexpr double secondsOfCovers = 0.5;

}

void ExcavationGroundMonoComponent::Show(const StageData& stage, const Grid& grid,
                                         const std::vector<ExcavationFigureData>& figures) {
    // The children are copied first, as destroying them may change the list that is being walked.
    for (const auto& root : {_floorRoot, _figureRoot, _cellRoot})
        for (const auto& child : std::vector(root->Children()))
            child->Destroy();
    _taps.Clear();
    _cells.clear();
    _figures.clear();
    _gridSize = stage.GridSize;
    const Vector2 room = _cellRoot->Rect()->Size();
    // The smaller side wins, so that the cells are square and the grid fits both ways: a room of
    // 600 by 500 with 6 by 4 cells gives min(100, 125) = 100.
    _cellSide = std::min(room.x / float(_gridSize.x), room.y / float(_gridSize.y));
    SpawnCells(grid);
    SpawnFigures(stage, figures);
}

void ExcavationGroundMonoComponent::Place(RectTransform& part, GridPosition position,
                                          GridPosition size) const {
    // Distance in cells from the middle of the grid to the middle of the part. In a grid 5 wide, a
    // part of length 2 at cell 3 gives 3 + (2 - 5) / 2 = 1.5, halfway between the middles of cells
    // 3 and 4, at 1 and 2.
    const auto middle = [](int cell, int length, int count) {
        return float(cell) + float(length - count) / 2;
    };
    part.SetSizeDelta({float(size.x) * _cellSide, float(size.y) * _cellSide});
    part.SetAnchoredPosition({middle(position.x, size.x, _gridSize.x) * _cellSide,
                              -middle(position.y, size.y, _gridSize.y) * _cellSide});
}

void ExcavationGroundMonoComponent::SpawnCells(const Grid& grid) {
    const Vector2 center{float(_gridSize.x - 1) / 2, float(_gridSize.y - 1) / 2};
    for (const auto& column : grid.Cells)
        for (const Cell& cell : column) {
            const auto [x, y] = cell.Position;
            Place(*_floorTemplate.Instantiate(*_floorRoot).Rect(), cell.Position, {1, 1});
            // Added before the check, so that an open cell has its empty entry and the index in
            // OpenCell stays right.
            auto& place = _cells.emplace_back();
            if (cell.IsOpen)
                continue;
            auto& button = _cellTemplate.Instantiate<Button>(*_cellRoot);
            place = button;
            button.Holder().SetName(fmt::format("Cell{}{}", x + 1, y + 1));
            // Depends on the position alone, so a redrawn field keeps its look: with 4 covers,
            // cell (2, 1) takes (10 + 3) % 4 = 1. At least one cover is needed.
            button.Holder().Child("Cover")->Get<Image>()->SetSprite(
                _covers.at(std::size_t(x * 5 + y * 3) % _covers.size()));
            Place(button.GetRect(), cell.Position, {1, 1});
            _taps += button.Clicked.Subscribe([this, position = cell.Position] {
                if (_isInputOn)
                    CellTapped.Raise(position);
            });
            const float away = (Vector2(float(x), float(y)) - center).Length(); // from the middle outwards
            // In a grid of 5 by 5 a corner is 2.83 away and stands after 0.14 + 0.25 = 0.39
            // seconds. Up to a distance of 5 this stays within secondsOfCovers.
            ScaleTo(button.GetTransform(), 1, 0.25)
                .SetFrom(Vector3::All(0))
                .SetDelay(0.05 * away)
                .SetEase(Ease::OutBack);
        }
}

void ExcavationGroundMonoComponent::SpawnFigures(const StageData& stage,
                                                 const std::vector<ExcavationFigureData>& figures) {
    for (std::size_t index = 0; index < figures.size(); ++index) {
        const auto& [position, figure] = figures[index];
        SceneObject& stone = *_figures.emplace_back(_figureTemplate.Instantiate(*_figureRoot));
        const FigureKind& kind = _config->Figures.at(stage.Figures.at(index));
        stone.Get<Image>()->SetSprite(kind.Picture);
        Place(*stone.Rect(), position, kind.Size);
        // A claimed stone is hidden and not left out, so that the indexes of the later ones hold.
        stone.SetActive(!figure.IsClaimed);
        FadeTo(*stone.Get<Image>(), 1, 0.1).SetFrom(0).SetDelay(secondsOfCovers);
    }
}

void ExcavationGroundMonoComponent::OpenCell(GridPosition position) {
    // With 4 rows, cell (2, 1) has the index 2 * 4 + 1 = 9. The exchange empties the entry, so
    // opening a cell again does nothing.
    const auto cell = std::exchange(_cells.at(std::size_t(position.x * _gridSize.y + position.y)), nullptr);
    if (!cell)
        return;
    SceneObject& crumbs =
        _crumbsTemplate.Instantiate(_cellRoot->Parent() ? *_cellRoot->Parent() : *_cellRoot);
    crumbs.GetTransform().SetPosition(cell->GetTransform().Position());
    crumbs.GetInChildren<ParticleSystem>()->Play();
    cell->Holder().Get<Image>()->SetAlpha(0);
    FadeTo(*cell->Holder().Child("Cover")->Get<Image>(), 0, 0.14);
    // Show may have destroyed the cover before the motion ends, hence the check.
    ScaleTo(cell->GetTransform(), 1.12f, 0.14).OnComplete([cell] {
        if (cell)
            cell->Holder().Destroy();
    });
}

SceneObject& ExcavationGroundMonoComponent::TakeFigure(int index, SceneObject& newParent) {
    SceneObject& figure = *_figures.at(std::size_t(index));
    figure.SetParent(newParent);
    return figure;
}

}
