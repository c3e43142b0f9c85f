#pragma once

#include "ui/widgets/FillBarHorizontal.hpp"

#include <vector>

namespace Ui {

// A bar that ends at a milestone when the value has reached it, however uneven the values are.
class MilestoneBar {
public:
    struct Milestone {
        int Value = 0;
        float Width = 0; // of the bar's filling
    };

    MilestoneBar() = default;
    explicit MilestoneBar(engine::Ref<engine::Image> barImage) : _bar(std::move(barImage)) {
        _bar.Initialize();
    }

    // In their order.
    void SetMilestones(std::vector<Milestone> milestones) { _milestones = std::move(milestones); }
    // At once without a duration. It goes on as far as the last milestone.
    void Show(int value, float seconds) { _bar.SetBarSize(WidthFor(value), seconds, 0); }
    float WidthFor(int value) const;

private:
    FillBarHorizontal _bar;
    std::vector<Milestone> _milestones;
};

}
