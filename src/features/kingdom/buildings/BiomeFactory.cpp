#include "features/kingdom/buildings/BiomeFactory.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/buildings/BuildElementsMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;

Ref<Foundation::Actor> BiomeFactory::SpawnBiome(const BiomeConfig& config, SceneObject& root) {
    const BiomeDataBuild& kingdom = config.BiomeDataBuildMetaBiomeMapData;
    auto& island = kingdom.BiomeUpgradeRootActorContainer.Instantiate<Foundation::Actor>(root);
    island.ResolveMonoComponent<BuildElementsMonoComponent>()->Construct(kingdom);
    return island;
}

}
