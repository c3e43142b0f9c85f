#include "features/kingdom/build/BuildMetaPrepareState.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/build/BuildMetaLoadUIState.hpp"
#include "features/kingdom/buildings/BuildElementsMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaPrepareState::Enter(CancellationToken token) {
    co_await _upgradeStorage->CheckBiomeBuildings();
    SpawnIsland();
    co_await EnterNext<BuildMetaLoadUIState>(token);
}

void BuildMetaPrepareState::SpawnIsland() {
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.Show(_biomeService->CurrentBiomeConfig().Value()->BiomeDataBuildMetaBiomeMapData);
    _runtimeService->ActiveBiomeActor = _biomeFactory->SpawnCurrentBiome(scene.IslandRoot());
    const auto& buildings =
        _runtimeService->ActiveBiomeActor->ResolveMonoComponent<BuildElementsMonoComponent>()
            ->BuildBiomeElements();
    for (int index = 0; index < int(buildings.size()); ++index) {
        SetUpBuilding(*buildings[index], _upgradeStorage->Data().Building(index));
        _runtimeService->ElementModels[index] = {index, buildings[index], {}};
    }
}

void BuildMetaPrepareState::SetUpBuilding(BuildBiomeElement& building, const BiomeElementUpgradeData& data) {
    building.ResolveMonoComponent<UpgradeBuildingMonoComponent>()->InitializeWithLevel(data.Level,
                                                                                       data.MaxLevel);
    if (data.IsBroken)
        _destroyEffect->ShowBroken(building, _config->BiomeAttackExplodeContainer);
}

}
