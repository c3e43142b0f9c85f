#pragma once

#include "engine/templates/Templates.hpp"
#include "features/kingdom/buildings/BuildBiomeElement.hpp"
#include "presentation/effects/IEffectsService.hpp"

#include <map>

namespace Features::Kingdom {

// What an attack does to a building for all to see: the blast, and the smoke and fire that stay until it is
// repaired.
class BiomeAttackBuildDestroyEffect final : public engine::Object {
public:
    // The building already stands at the level that is left of it.
    void PlayBuildingDestroyedEffect(engine::Vector3 position, BuildBiomeElement& element);
    void PlayBoomEffect(engine::Vector3 position);
    void PlayCoinsParticle(engine::Vector3 position);

    // A building that was broken before: its looks, smoke and fire.
    void ShowBroken(BuildBiomeElement& element, const engine::TemplateHandle& fire);
    // Smoke and fire alone.
    void Ignite(BuildBiomeElement& element, const engine::TemplateHandle& fire);

    // One for each building.
    void BrokenBuildMetaSmokeEffect(BuildBiomeElement& element, engine::Vector3 position);
    // None for a building without smoke.
    engine::Ref<Presentation::EffectPlayer> GetSmokeEffectByBuild(BuildBiomeElement& element) const;
    void AddExplode(BuildBiomeElement& element, engine::SceneObject& explosion);
    void DestroyExplode(BuildBiomeElement& element);
    // Smoke and fire together, when the building is repaired.
    void Extinguish(BuildBiomeElement& element);
    void Cleanup();

private:
    engine::Ref<Presentation::EffectPlayer> Play(Presentation::EffectName effectName,
                                                 engine::Vector3 position);

    engine::CancellationSource _blasts;
    std::map<BuildBiomeElement*, engine::Ref<Presentation::EffectPlayer>> _smoke;
    std::map<BuildBiomeElement*, engine::Ref<engine::SceneObject>> _explosions;
    engine::Inject<Presentation::IEffectsService> _effectsService;
};

}
