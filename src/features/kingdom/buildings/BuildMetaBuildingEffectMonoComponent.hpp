#pragma once

#include "features/kingdom/BuildingSize.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::Kingdom {

// The dust of a building site, and the joy when the building stands.
class BuildMetaBuildingEffectMonoComponent final : public engine::Component {
public:
    // Seconds, each from the end of the one before: the dust hides the old level, clears, and the new level
    // has settled.
    static constexpr double TimeToHide = 0.22, TimeToShow = 0.15, TimeToAwaitSuccessEffect = 0.15;

    void Construct(BuildingSize size) { _size = size; }
    // Goes on until StopEffect.
    void PlaySmokeEffect();
    void StopEffect();
    void PlaySuccessBuildingEffect();

private:
    BuildingSize _size{};
    engine::Ref<engine::SceneObject> _upgradeEffectRoot, _successBuildEffectRoot;
    engine::Ref<Presentation::EffectPlayer> _smoke;
    engine::Inject<Presentation::IEffectsService> _effectsService;

    BOOST_DESCRIBE_CLASS(BuildMetaBuildingEffectMonoComponent, (), (), (),
                         (_upgradeEffectRoot, _successBuildEffectRoot))
};

}
