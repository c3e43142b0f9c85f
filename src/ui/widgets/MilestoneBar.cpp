#include "ui/widgets/MilestoneBar.hpp"

namespace Ui {

float MilestoneBar::WidthFor(int value) const {
    Milestone last;
    for (const Milestone& next : _milestones) {
        if (value < next.Value)
            return last.Width +
                   (next.Width - last.Width) * float(value - last.Value) / float(next.Value - last.Value);
        last = next;
    }
    return last.Width;
}

}
