#include "features/progression/ProgressionInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/progression/KingdomAdvancementCardValueService.hpp"
#include "features/progression/KingdomAdvancementContentOpener.hpp"
#include "features/progression/KingdomAdvancementDataService.hpp"
#include "features/progression/KingdomAdvancementEventService.hpp"
#include "features/progression/KingdomAdvancementService.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "features/progression/QuestDefinitionContainer.hpp"
#include "features/progression/QuestService.hpp"

namespace Features::Progression {

using Boot::StartMoment;

void InstallProgression(engine::Scope& scope) {
    Balance::BalanceTables::AddAll<KingdomCardAdvancementProgressContainer, KingdomAdvancementMainContainer,
                                   KingdomAdvancementCapacityEnergyContainer,
                                   KingdomAdvancementShieldsContainer, QuestDefinitionContainer>();
    KingdomAdvancementCardValueService::AddTables();
    scope.Bind<KingdomAdvancementSaveLoadService, IKingdomAdvancementSaveLoadService>();
    scope.Bind<KingdomAdvancementDataService, IKingdomAdvancementDataService>();
    scope.Bind<KingdomAdvancementEventService, IKingdomAdvancementEventService>();
    scope.Bind<KingdomAdvancementContentOpener, IKingdomAdvancementContentOpener>();
    scope.Bind<KingdomAdvancementCardValueService, IKingdomAdvancementCardValueService>();
    scope.Bind<KingdomAdvancementService, IKingdomAdvancementService>();
    scope.Bind<QuestService, IQuestService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<KingdomAdvancementSaveLoadService, KingdomAdvancementDataService>();
    start.At(StartMoment::Advancement, &IKingdomAdvancementDataService::Initialize);
    start.At(StartMoment::Advancement, &IKingdomAdvancementService::Initialize);
    start.At(StartMoment::Advancement, &IKingdomAdvancementService::LoadAssets);
    start.At(StartMoment::Visuals, &IQuestService::Warmup);
}

}
