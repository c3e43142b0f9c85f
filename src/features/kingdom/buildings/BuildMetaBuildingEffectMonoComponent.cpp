#include "features/kingdom/buildings/BuildMetaBuildingEffectMonoComponent.hpp"

#include "features/kingdom/buildings/PlaceEffect.hpp"

namespace Features::Kingdom {

using namespace engine;
using Presentation::EffectName;

namespace {

EffectName CloudOf(BuildingSize size) {
    switch (size) {
    case BuildingSize::Small:
        return EffectName::SmallBuildCloud;
    case BuildingSize::Big:
        return EffectName::BigBuildCloud;
    case BuildingSize::High:
        return EffectName::HighBuildCloud;
    case BuildingSize::Wide:
        return EffectName::WideBuildCloud;
    }
    return EffectName::BigBuildCloud;
}

void SetLooping(Presentation::EffectPlayer& effect, bool isLooping) {
    for (ParticleSystem* particles : effect.Holder().GetAllInChildren<ParticleSystem>())
        particles->Settings().IsLooping = isLooping;
}

}

void BuildMetaBuildingEffectMonoComponent::PlaySmokeEffect() {
    StopEffect();
    _smoke = _effectsService->GetEffect(CloudOf(_size));
    PlaceEffect(*_smoke, *_upgradeEffectRoot);
    SetLooping(*_smoke, true);
    _smoke->Play();
}

void BuildMetaBuildingEffectMonoComponent::StopEffect() {
    if (!_smoke)
        return;
    SetLooping(*_smoke, false);
    _smoke->StopPlay(); // it goes back by itself when its last dust has settled
    _smoke = nullptr;
}

void BuildMetaBuildingEffectMonoComponent::PlaySuccessBuildingEffect() {
    const auto effect = _effectsService->GetEffect(EffectName::SuccessBuildingEffect);
    PlaceEffect(*effect, *_successBuildEffectRoot);
    effect->Play();
}

}
