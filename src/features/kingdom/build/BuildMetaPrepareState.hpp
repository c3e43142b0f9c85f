#pragma once

#include "engine/config/Config.hpp"
#include "features/kingdom/IBiomeFactory.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/build/BuildMetaConfig.hpp"
#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "features/kingdom/buildings/BiomeAttackBuildDestroyEffect.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Kingdom {

// Puts the island up, with each building as it is saved.
class BuildMetaPrepareState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void SpawnIsland();
    void SetUpBuilding(BuildBiomeElement& building, const BiomeElementUpgradeData& data);

    engine::Config<BuildMetaConfig> _config;
    engine::Inject<Boot::ISceneService<BuildMetaGameSceneComponentsProvider>> _sceneService;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IBiomeFactory> _biomeFactory;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<BiomeAttackBuildDestroyEffect> _destroyEffect;
};

}
