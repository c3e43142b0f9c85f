#include "features/excavation/rules/FigureSpawner.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::Excavation {

namespace {

std::vector<GridPosition> PointsOf(GridPosition size) {
    std::vector<GridPosition> points;
    for (int x = 0; x < size.x; ++x)
        for (int y = 0; y < size.y; ++y)
            points.push_back({x, y});
    return points;
}

std::vector<ExcavationFigureData> TryToSpawn(Grid& grid, const std::vector<GridPosition>& sizes) {
    std::vector<GridPosition> order;
    for (const auto& column : grid.Cells)
        for (const Cell& cell : column)
            order.push_back(cell.Position);
    Foundation::CollectionExtensions::Shuffle(order);
    std::vector<ExcavationFigureData> figures;
    for (const GridPosition size : sizes) {
        const std::vector points = PointsOf(size);
        const auto place = std::ranges::find_if(
            order, [&](GridPosition position) { return FigureSpawner::CanPlace(grid, points, position); });
        if (place == order.end())
            continue;
        for (const GridPosition point : points)
            grid.Cells[std::size_t(place->x + point.x)][std::size_t(place->y + point.y)].IsOccupied = true;
        figures.push_back({*place, {points}});
    }
    return figures;
}

}

bool FigureSpawner::CanPlace(const Grid& grid, const std::vector<GridPosition>& points,
                             GridPosition position) {
    return std::ranges::all_of(points, [&](GridPosition point) {
        const int x = position.x + point.x, y = position.y + point.y;
        return x >= 0 && y >= 0 && x < int(grid.Cells.size()) && y < int(grid.Cells[std::size_t(x)].size()) &&
               !grid.Cells[std::size_t(x)][std::size_t(y)].IsOccupied;
    });
}

std::vector<ExcavationFigureData> FigureSpawner::Spawn(Grid& grid, const std::vector<GridPosition>& sizes) {
    constexpr int attempts = 200;
    const Grid empty = grid;
    std::vector<ExcavationFigureData> best;
    Grid bestGrid = empty;
    for (int attempt = 0; attempt < attempts && best.size() < sizes.size(); ++attempt) {
        Grid tried = empty;
        auto figures = TryToSpawn(tried, sizes);
        if (figures.size() <= best.size())
            continue;
        best = std::move(figures);
        bestGrid = std::move(tried);
    }
    grid = std::move(bestGrid);
    return best;
}

}
