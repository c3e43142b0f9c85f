#pragma once

#include "engine/config/Config.hpp"
#include "features/kingdom/IBiomeFactory.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/build/BuildMetaConfig.hpp"
#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "features/kingdom/buildings/BiomeAttackBuildDestroyEffect.hpp"
#include "features/raids/FakeAttackSetup.hpp"
#include "features/raids/attack/BotsAttackConfig.hpp"

namespace Features::Raids {

using BiomeAttackGameSceneComponentsProvider = Kingdom::BuildMetaGameSceneComponentsProvider;

// The island that the player attacks. It is one of the game's own kingdoms; which buildings stand on it is
// made up at the first visit to an opponent and stays so.
class EnemyKingdom final : public engine::Object {
public:
    engine::Task<> Spawn(std::shared_ptr<FakeAttackSetup> enemy, engine::CancellationToken token);
    // The same for every player who learns to attack.
    engine::Task<> SpawnForTutorial(engine::CancellationToken token);
    // With all buildings at one level.
    engine::Task<> SpawnForDebug(int number, int level, engine::CancellationToken token);
    // Those that can be hit, the highest first.
    std::vector<engine::Ref<Kingdom::BuildBiomeElement>> Targets() const;
    // A level is lost with a blast, and what is left burns.
    void Destroy(Kingdom::BuildBiomeElement& building, engine::Vector3 position);
    void CleanUp();

private:
    engine::Task<> SpawnBiome(int number, engine::CancellationToken token);
    void SetupElements(FakeAttackSetup& enemy);
    int CalculateBotsDestroyedBuildingsCount() const;
    const std::vector<engine::Ref<Kingdom::BuildBiomeElement>>& Buildings() const;

    int _number = 0;
    engine::Ref<Foundation::Actor> _activeBiome;
    engine::Config<BotsAttackConfig> _config;
    engine::Config<Kingdom::BuildMetaConfig> _kingdomConfig;
    engine::Inject<Kingdom::IBiomeFactory> _biomeFactory;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Kingdom::BiomeAttackBuildDestroyEffect> _destroyEffect;
    engine::Inject<Boot::ISceneService<BiomeAttackGameSceneComponentsProvider>> _sceneService;
};

}
