#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::MiniSlot {

// One of the two bars beside the reel. Each step says what it pays, and is lit once it is reached.
class MiniSlotProgressUIMonoComponent final : public engine::Component {
public:
    void Initialize(const std::vector<int>& multipliers);
    void SetProgress(int step, double seconds);

private:
    engine::Ref<engine::Image> _fill;
    std::vector<engine::Ref<engine::Text>> _labels; // from the lowest step up
    std::vector<float> _heights;                    // of the fill, at each step
    engine::Color _fillTextColor, _unFillTextColor;
    int _step = 0;
    BOOST_DESCRIBE_CLASS(MiniSlotProgressUIMonoComponent, (), (), (),
                         (_fill, _labels, _heights, _fillTextColor, _unFillTextColor))
};

}
