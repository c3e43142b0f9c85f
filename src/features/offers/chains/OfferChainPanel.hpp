#pragma once

#include "engine/templates/Templates.hpp"
#include "features/offers/OfferPanel.hpp"

namespace Features::Offers {

// The steps that come next, each in its place.
class OfferChainPanel final : public OfferPanel {
public:
    engine::TemplateHandle ProductView;
    engine::Ref<engine::SceneObject> ItemsRoot;
    // One place for each step, the first for the one that can be taken.
    std::vector<engine::Ref<engine::RectTransform>> ProductRootPositions;
    // Each leads from a place to the next step, the last one out of the window; none where the steps are
    // floors.
    std::vector<engine::Ref<engine::SceneObject>> Roads;
    // Seconds in which a step moves on to the next place.
    float MoveDuration = 0.35f;
    // Lies on the last step, where the steps are floors.
    engine::Ref<engine::RectTransform> Roof;
    // Ends below the last step, where the steps lie on a road.
    engine::Ref<engine::RectTransform> Frame;

private:
    BOOST_DESCRIBE_CLASS(OfferChainPanel, (OfferPanel),
                         (ProductView, ItemsRoot, ProductRootPositions, Roads, MoveDuration, Roof, Frame), (),
                         ())
};

}
