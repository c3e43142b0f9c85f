#include "features/progression/ProgressionInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "features/progression/KingdomAdvancementCardValueService.hpp"
#include "features/progression/KingdomAdvancementContentOpener.hpp"
#include "features/progression/KingdomAdvancementDataService.hpp"
#include "features/progression/KingdomAdvancementEventService.hpp"
#include "features/progression/KingdomAdvancementService.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "features/progression/QuestDefinitionContainer.hpp"
#include "features/progression/QuestService.hpp"

namespace Features::Progression {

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
}

}
