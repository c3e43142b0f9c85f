#pragma once

#include "engine/ui/ScrollView.hpp"
#include "features/shop/panel/HorizontalSnapScroller.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::Shop {

// The main shop: the top offers as pages, below them the shelves.
class ShopPanel final : public Ui::PanelBase {
public:
    engine::Ref<HorizontalSnapScroller> OfferRoot;
    engine::Ref<engine::SceneObject> OfferRootContent, CircleOfferRoot;
    engine::Ref<engine::ScrollView> ScrollRect;
    // Titles and lines of cards.
    engine::Ref<Ui::PopIn> InAppRoot;

private:
    BOOST_DESCRIBE_CLASS(ShopPanel, (), (OfferRoot, OfferRootContent, CircleOfferRoot, ScrollRect, InAppRoot),
                         (), ())
};

}
