#include "features/kingdom/buildings/BiomeAttackBuildDestroyEffect.hpp"

#include "features/kingdom/buildings/BuildMetaBrokenBuildingMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaExplosionEffectMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

void BiomeAttackBuildDestroyEffect::PlayBuildingDestroyedEffect(Vector3 position,
                                                                BuildBiomeElement& element) {
    PlayBoomEffect(position);
    PlayCoinsParticle(position);
    const int level = element.ResolveMonoComponent<UpgradeBuildingMonoComponent>()->Level();
    element.ResolveMonoComponent<BuildMetaBrokenBuildingMonoComponent>()->BrokeInitialize(level);
}

Ref<EffectPlayer> BiomeAttackBuildDestroyEffect::Play(EffectName effectName, Vector3 position) {
    const auto effect = _effectsService->GetEffect(effectName);
    effect->GetTransform().SetPosition(position);
    effect->PlayAsync(_blasts.Token());
    return effect;
}

void BiomeAttackBuildDestroyEffect::PlayBoomEffect(Vector3 position) {
    Play(EffectName::Explosion, position);
}

void BiomeAttackBuildDestroyEffect::PlayCoinsParticle(Vector3 position) {
    Play(EffectName::ChestWinCoins, position);
}

void BiomeAttackBuildDestroyEffect::ShowBroken(BuildBiomeElement& element, const TemplateHandle& fire) {
    const int level = element.ResolveMonoComponent<UpgradeBuildingMonoComponent>()->Level();
    element.ResolveMonoComponent<BuildMetaBrokenBuildingMonoComponent>()->BrokeInitialize(level);
    Ignite(element, fire);
}

void BiomeAttackBuildDestroyEffect::Ignite(BuildBiomeElement& element, const TemplateHandle& fire) {
    const auto place = element.ResolveMonoComponent<BuildMetaExplosionEffectMonoComponent>();
    BrokenBuildMetaSmokeEffect(element, place->Root->GetTransform().Position());
    SceneObject& explosion = fire.Instantiate(*place->Root);
    explosion.GetTransform().SetLocalScale(place->ScaleEffect);
    AddExplode(element, explosion);
}

void BiomeAttackBuildDestroyEffect::BrokenBuildMetaSmokeEffect(BuildBiomeElement& element, Vector3 position) {
    auto& smoke = _smoke[&element];
    if (smoke)
        throw std::logic_error("the building smokes already");
    smoke = _effectsService->GetEffect(EffectName::BrokenBuildSmoke);
    smoke->Holder().SetParent(element.Holder(), Placement::KeepLocal);
    smoke->GetTransform().SetPosition(position);
    smoke->Play();
}

Ref<EffectPlayer> BiomeAttackBuildDestroyEffect::GetSmokeEffectByBuild(BuildBiomeElement& element) const {
    const auto smoke = _smoke.find(&element);
    return smoke == _smoke.end() ? Ref<EffectPlayer>() : smoke->second;
}

void BiomeAttackBuildDestroyEffect::AddExplode(BuildBiomeElement& element, SceneObject& explosion) {
    if (!_explosions.try_emplace(&element, explosion).second)
        throw std::logic_error("the building burns already");
}

void BiomeAttackBuildDestroyEffect::DestroyExplode(BuildBiomeElement& element) {
    const auto explosion = _explosions.extract(&element);
    if (explosion && explosion.mapped())
        explosion.mapped()->Destroy();
}

void BiomeAttackBuildDestroyEffect::Extinguish(BuildBiomeElement& element) {
    if (const auto smoke = GetSmokeEffectByBuild(element))
        smoke->StopPlay(); // it goes back by itself when the last of it has blown away
    _smoke.erase(&element);
    DestroyExplode(element);
}

void BiomeAttackBuildDestroyEffect::Cleanup() {
    std::exchange(_blasts, {}).Cancel();
    for (const auto& [element, smoke] : std::exchange(_smoke, {}))
        if (smoke)
            smoke->Release();
    _explosions.clear(); // they go with their buildings
}

}
