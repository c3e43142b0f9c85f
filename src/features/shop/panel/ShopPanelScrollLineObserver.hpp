#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/ui/ScrollView.hpp"

namespace Features::Shop {

// A shadow at the foot of the shelves, until the player has scrolled a good part of them.
class ShopPanelScrollLineObserver final : public engine::Component {
public:
    void OnLateUpdate() override;

private:
    engine::Ref<engine::ScrollView> _scrollView;
    engine::Ref<engine::Image> _line;
    bool _isShown = false;

    BOOST_DESCRIBE_CLASS(ShopPanelScrollLineObserver, (), (), (), (_scrollView, _line))
};

}
