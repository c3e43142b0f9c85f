/*
 * Puts children into cells of equal size, filled from a chosen corner along a chosen axis. The
 * base class drives it: its Rebuild hands the participating children to Place, while PreferredSize
 * answers how much room the whole grid would like. Settings supplies the values by which the base
 * notices that the grid's own fields have changed.
 */
#pragma once

#include "engine/layout/LayoutGroup.hpp"

namespace engine {

enum class GridAxis { Horizontal, Vertical };
BOOST_DESCRIBE_ENUM(GridAxis, Horizontal, Vertical)
enum class GridConstraint { Flexible, FixedColumnCount, FixedRowCount };
BOOST_DESCRIBE_ENUM(GridConstraint, Flexible, FixedColumnCount, FixedRowCount)
enum class GridCorner { UpperLeft, UpperRight, LowerLeft, LowerRight };
BOOST_DESCRIBE_ENUM(GridCorner, UpperLeft, UpperRight, LowerLeft, LowerRight)

// Children in cells of one size. A last line that is not full is aligned on its own, such as centred.
class GridLayout final : public LayoutGroup {
public:
    Vector2 CellSize{100, 100};
    Vector2 Spacing;
    GridAxis StartAxis = GridAxis::Horizontal;
    GridCorner StartCorner = GridCorner::UpperLeft;
    GridConstraint Constraint = GridConstraint::Flexible;
    int ConstraintCount = 2;

    Vector2 PreferredSize() const override;

private:
    struct Cells {
        int Columns = 1;
        int Rows = 1;
        int PerLine = 1;
    };
    Cells Count(int children) const;
    Vector2 Extent(int columns, int rows) const;
    Vector2 StartOffset(Vector2 extent) const;
    void Place(const std::vector<RectTransform*>& children) override;
    // A field missing from this list could change without a new layout, since the base compares
    // just these numbers with its own.
    std::vector<float> Settings() const override;

    BOOST_DESCRIBE_CLASS(GridLayout, (LayoutGroup),
                         (CellSize, Spacing, StartAxis, StartCorner, Constraint, ConstraintCount), (), ())
};

}
