#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "features/kingdom/BiomeBuildingData.hpp"

namespace Features::Kingdom {

// Shows a building as its level looks, or what an attack has left of it.
class BuildMetaBuildingViewMonoComponent final : public engine::Component {
public:
    void Construct(const BiomeBuildingData& data);

    // Nothing below level 0.
    void EnableView(int level);
    // False for a building without a ruin.
    bool EnableBroke();
    // Until the next EnableView.
    void SetupBrokeBuildingMaterial();
    bool IsShown() const { return _view->Holder().IsActiveItself(); }
    void Hide() { _view->Holder().SetActive(false); }
    engine::SpriteRenderer& View() const { return *_view; }

private:
    void Show(engine::SpriteHandle look);

    engine::Ref<engine::SpriteRenderer> _view;
    // Below it are places on the building: in shares of its height, until it is constructed.
    engine::Ref<engine::Transform> _anchors;
    engine::Color _brokeColor;
    BiomeBuildingData _data;

    BOOST_DESCRIBE_CLASS(BuildMetaBuildingViewMonoComponent, (), (), (), (_view, _anchors, _brokeColor))
};

}
