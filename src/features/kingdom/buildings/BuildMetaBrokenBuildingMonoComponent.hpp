#pragma once

#include "features/kingdom/buildings/BuildMetaBuildingAnimationMonoComponent.hpp"
#include "presentation/effects/ISimpleEffectsService.hpp"

namespace Features::Kingdom {

// How a building looks from the attack that broke it until its repair.
class BuildMetaBrokenBuildingMonoComponent final : public engine::Component {
public:
    // At the level that the attack has left: a darkened building, a ruin, or ash.
    void BrokeInitialize(int level);
    // Whatever stands there makes way for builders.
    engine::Task<> ClearAway();

private:
    engine::Ref<BuildMetaBuildingViewMonoComponent> _view;
    engine::Ref<BuildMetaBuildingAnimationMonoComponent> _animation;
    engine::Ref<engine::SceneObject> _pileOfAsh;
    engine::Inject<Presentation::ISimpleEffectsService> _simpleEffectsService;

    BOOST_DESCRIBE_CLASS(BuildMetaBrokenBuildingMonoComponent, (), (), (), (_view, _animation))
};

}
