#include "features/raids/bots/BotsInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/raids/bots/BotsNewsService.hpp"
#include "features/raids/bots/BotsService.hpp"

namespace Features::Raids {

using Boot::StartMoment;

void InstallBots(engine::Scope& scope) {
    Balance::BalanceTables::Add<BotDefinitionContainer>();
    for (const char* table : {BotRobberyContainer::RobberyAttack, BotRobberyContainer::RobberyNoBuilding})
        Balance::BalanceTables::Add<BotRobberyContainer>(table);
    scope.Bind<BotsService, IBotsService>();
    scope.Bind<BotsLogicService>();
    scope.Bind<BotsNewsService, IBotsNewsService>();
    scope.Bind<BotsSaveLoadService, IBotsSaveLoadService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<BotsSaveLoadService, BotsNewsService, BotsService>();
    start.At(StartMoment::Attacks, &IBotsService::Initialize);
    start.Beside(StartMoment::TableScenarios, &IBotsNewsService::AddScenarioToBlackJack);
}

}
