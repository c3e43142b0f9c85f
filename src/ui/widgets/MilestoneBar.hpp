#pragma once

#include "ui/widgets/FillBarHorizontal.hpp"

#include <vector>

namespace Ui {

// A bar that ends at the marker of a milestone when the value has reached it, and beyond it soon after,
// however uneven the values are.
class MilestoneBar {
public:
    struct Milestone {
        int Value = 0;
        float Begin = 0, End = 0; // of what its marker covers
    };

    MilestoneBar() = default;
    explicit MilestoneBar(engine::Ref<engine::Image> barImage)
        : _barImage(barImage),
          _bar(std::move(barImage)) {
        _bar.Initialize();
    }

    Milestone MilestoneAt(int value, const engine::RectTransform& marker) const;
    // In their order. Without any progress the bar is as long as its beginning.
    void SetMilestones(std::vector<Milestone> milestones, float beginning = 0) {
        _milestones = std::move(milestones);
        _beginning = beginning;
    }
    // At once without a duration. It goes on as far as the last milestone.
    void Show(int value, float seconds) { _bar.SetBarSize(WidthFor(value), seconds, 0); }
    float WidthFor(int value) const;

private:
    engine::Ref<engine::Image> _barImage;
    FillBarHorizontal _bar;
    std::vector<Milestone> _milestones;
    float _beginning = 0;
};

}
