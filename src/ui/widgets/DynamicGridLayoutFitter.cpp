#include "ui/widgets/DynamicGridLayoutFitter.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

namespace {

Vector2Int CellsFor(int count) {
    if (count < 4)
        return {count, 1};
    if (count == 4)
        return {2, 2};
    return {3, (count + 2) / 3};
}

}

void DynamicGridLayoutFitter::OnStarted() {
    const int count = int(std::ranges::count_if(_gridLayout->Holder().Children(),
                                                [](const auto& child) { return child->IsActiveItself(); }));
    const Vector2Int cells = CellsFor(count);
    const Vector2 grid{_gridLayout->CellSize.x * float(cells.x) + _gridLayout->Spacing.x * float(cells.x - 1),
                       _gridLayout->CellSize.y * float(cells.y) +
                           _gridLayout->Spacing.y * float(cells.y - 1)};
    _backgroundRect->SetSizeDelta(grid + PaddingFor(count) * 2);
}

Vector2 DynamicGridLayoutFitter::PaddingFor(int count) const {
    for (const LayoutPadding& padding : _dynamicPaddings)
        if (padding.MinCount <= count && count <= padding.MaxCount)
            return padding.Padding;
    return {};
}

}
