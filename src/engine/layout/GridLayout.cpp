#include "engine/layout/GridLayout.hpp"

#include <algorithm>
#include <climits>
#include <cmath>

namespace engine {

namespace {

// Rounded up, without a sum that a line without end would take beyond the range.
int LinesFor(int children, int perLine) { return children <= 0 ? 0 : (children - 1) / perLine + 1; }

int CellsThatFit(float room, float cell, float spacing) {
    return cell + spacing <= 0 ? INT_MAX
                               : std::max(1, int(std::floor((room + spacing + 0.001f) / (cell + spacing))));
}

}

GridLayout::Cells GridLayout::Count(int children) const {
    int columns = 1, rows = 1;
    switch (Constraint) {
    case GridConstraint::FixedColumnCount:
        columns = std::max(1, ConstraintCount);
        rows = std::max(1, LinesFor(children, columns));
        break;
    case GridConstraint::FixedRowCount:
        rows = std::max(1, ConstraintCount);
        columns = std::max(1, LinesFor(children, rows));
        break;
    case GridConstraint::Flexible:
        columns = CellsThatFit(InnerSize().x, CellSize.x, Spacing.x);
        rows = CellsThatFit(InnerSize().y, CellSize.y, Spacing.y);
        break;
    }
    const int all = std::max(children, 1);
    if (StartAxis == GridAxis::Horizontal)
        return {std::clamp(columns, 1, all), std::min(rows, LinesFor(all, columns)), columns};
    return {std::min(columns, LinesFor(all, rows)), std::clamp(rows, 1, all), rows};
}

Vector2 GridLayout::Extent(int columns, int rows) const {
    return {CellSize.x * float(columns) + Spacing.x * float(columns - 1),
            CellSize.y * float(rows) + Spacing.y * float(rows - 1)};
}

Vector2 GridLayout::StartOffset(Vector2 extent) const {
    return Vector2{Padding.x, Padding.y} + Scaled(InnerSize() - extent, AlignmentShare());
}

Vector2 GridLayout::PreferredSize() const {
    const Cells cells = Count(int(Participants().size()));
    return Extent(cells.Columns, cells.Rows) + Vector2{Padding.x + Padding.z, Padding.y + Padding.w};
}

std::vector<float> GridLayout::Settings() const {
    return {CellSize.x,       CellSize.y,         Spacing.x,         Spacing.y,
            float(StartAxis), float(StartCorner), float(Constraint), float(ConstraintCount)};
}

void GridLayout::Place(const std::vector<RectTransform*>& children) {
    const int count = int(children.size());
    if (count == 0)
        return;
    const Cells cells = Count(count);
    const bool isHorizontal = StartAxis == GridAxis::Horizontal;
    const int inLastLine =
        count % cells.PerLine == 0 ? std::min(cells.PerLine, count) : count % cells.PerLine;
    const Vector2 fullStart = StartOffset(Extent(cells.Columns, cells.Rows));
    const Vector2 lastStart =
        StartOffset(isHorizontal ? Extent(inLastLine, cells.Rows) : Extent(cells.Columns, inLastLine));
    const bool isFromRight = StartCorner == GridCorner::UpperRight || StartCorner == GridCorner::LowerRight;
    const bool isFromBelow = StartCorner == GridCorner::LowerLeft || StartCorner == GridCorner::LowerRight;
    for (int index = 0; index < count; ++index) {
        int column = isHorizontal ? index % cells.PerLine : index / cells.PerLine;
        int row = isHorizontal ? index / cells.PerLine : index % cells.PerLine;
        if (isFromRight)
            column = cells.Columns - 1 - column;
        if (isFromBelow)
            row = cells.Rows - 1 - row;
        const Vector2 start = index >= count - inLastLine ? lastStart : fullStart;
        SetPlace(*children[std::size_t(index)],
                 start + Scaled(CellSize + Spacing, Vector2{float(column), float(row)}), CellSize);
    }
}

}
