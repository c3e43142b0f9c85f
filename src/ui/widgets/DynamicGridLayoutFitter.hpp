#pragma once

#include "engine/layout/GridLayout.hpp"

namespace Ui {

struct LayoutPadding {
    int MinCount = 0, MaxCount = 0; // both included
    engine::Vector2 Padding;
};
BOOST_DESCRIBE_STRUCT(LayoutPadding, (), (MinCount, MaxCount, Padding))

// Makes a background as large as the few cells on it.
class DynamicGridLayoutFitter final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Vector2 PaddingFor(int count) const;

    engine::Ref<engine::GridLayout> _gridLayout;
    engine::Ref<engine::RectTransform> _backgroundRect;
    std::vector<LayoutPadding> _dynamicPaddings;
    BOOST_DESCRIBE_CLASS(DynamicGridLayoutFitter, (), (), (),
                         (_gridLayout, _backgroundRect, _dynamicPaddings))
};

}
