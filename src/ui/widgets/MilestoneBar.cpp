#include "ui/widgets/MilestoneBar.hpp"

namespace Ui {

using namespace engine;

MilestoneBar::Milestone MilestoneBar::MilestoneAt(int value, const RectTransform& marker) const {
    const RectTransform& bar = _barImage->GetRect();
    const auto widthTo = [&](Vector2 corner) {
        return bar.ToLocal().Point(marker.ToWorld().Point({corner.x, corner.y, 0})).x - bar.Rectangle().x;
    };
    return {value, widthTo(marker.Rectangle().Min()), widthTo(marker.Rectangle().Max())};
}

float MilestoneBar::WidthFor(int value) const {
    Milestone last{.End = _beginning};
    for (const Milestone& next : _milestones) {
        if (value <= next.Value)
            return last.End +
                   (next.Begin - last.End) * float(value - last.Value) / float(next.Value - last.Value);
        last = next;
    }
    return last.Begin;
}

}
