#include "features/kingdom/model/KingdomInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/kingdom/model/BiomeInformant.hpp"
#include "features/kingdom/model/BiomeService.hpp"
#include "features/kingdom/model/NextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/model/UpgradeStorage.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"

namespace Features::Kingdom {

void InstallKingdom(engine::Scope& scope) {
    using Boot::StartMoment;
    Balance::BalanceTables::Add<BuildMetaBuildingContainer>();
    scope.Bind<BiomesMap, IBiomesMap>();
    scope.Bind<BiomeInformant, IBiomeInformant>();
    scope.Bind<BiomeService, IBiomeService>();
    scope.Bind<NextBiomeRewardScenarioFactory, INextBiomeRewardScenarioFactory>();
    scope.Bind<UpgradeSaveLoadService, IUpgradesSaveLoadService>();
    scope.Bind<UpgradeStorage, IUpgradeStorage>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<SaveSystem::PlayerSaveLoadService, BiomeService>();
    start.AddSave<UpgradeSaveLoadService, UpgradeStorage>();
    start.At(StartMoment::KingdomMap, &IBiomeService::InitializeBiomesMap);
    start.At(StartMoment::Kingdom, &IBiomeService::Initialize);
    start.At(StartMoment::KingdomPictures, &IBiomeService::LoadCurrentBiomesGroup);
    start.At(StartMoment::Buildings, &IUpgradeStorage::Initialize);
}

}
