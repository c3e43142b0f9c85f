#pragma once

#include "engine/animation/Tween.hpp"
#include "features/kingdom/buildings/BuildMetaBuildingViewMonoComponent.hpp"

namespace Features::Kingdom {

// Lets a building shrink away, or shoot up out of its dust. One of the two runs at a time.
class BuildMetaBuildingAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlayHideAnimation();
    engine::Task<> PlayShowAnimation();

private:
    engine::Ref<BuildMetaBuildingViewMonoComponent> _view;
    engine::Ref<engine::Transform> _pumpRoot;
    float _buildPumpScale = 0.5f;
    float _buildShowPumpScaleMultiplier = 0.1f;
    engine::Tween _sequence;

    BOOST_DESCRIBE_CLASS(BuildMetaBuildingAnimationMonoComponent, (), (), (),
                         (_view, _pumpRoot, _buildPumpScale, _buildShowPumpScaleMultiplier))
};

}
