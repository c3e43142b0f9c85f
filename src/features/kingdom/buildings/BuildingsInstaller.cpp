#include "features/kingdom/buildings/BuildingsInstaller.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/kingdom/buildings/BiomeFactory.hpp"
#include "features/kingdom/buildings/BuildElementsMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaBrokenBuildingMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaBuildingEffectMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaExplosionEffectMonoComponent.hpp"
#include "features/kingdom/buildings/CompleteBiomeMonoComponent.hpp"
#include "features/kingdom/buildings/UITargetMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"

namespace Features::Kingdom {

void InstallBuildings(engine::Scope& scope) { scope.Bind<BiomeFactory, IBiomeFactory>(); }

void AddBuildings() {
    engine::ComponentTypes::Add<BuildBiomeElement, BuildElementsMonoComponent,
                                BuildMetaBrokenBuildingMonoComponent, BuildMetaBuildingAnimationMonoComponent,
                                BuildMetaBuildingEffectMonoComponent, BuildMetaBuildingViewMonoComponent,
                                BuildMetaExplosionEffectMonoComponent, CompleteBiomeMonoComponent,
                                UITargetMonoComponent, UpgradeBuildingMonoComponent>();
}

}
