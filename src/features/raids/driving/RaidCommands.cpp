#include "features/raids/driving/RaidCommands.hpp"

#include "boot/driving/StartedGame.hpp"
#include "features/blackjack/driving/HandCommands.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/attack/DebugAttackWithBiomes.hpp"

namespace Features::Raids {

using namespace engine;
using BlackJack::DealPair;
using BlackJack::UniqueResultType;
using Driving::DriveError;
using Words = Driving::Driver::Words;

namespace {

BotsAttackType AttackCalled(const std::string& name) {
    const auto type = TypeOf<BotsAttackType>().ValueOf(name);
    if (!type)
        throw DriveError("bots know no " + name);
    return BotsAttackType(*type);
}

}

void AddRaidCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("jacks [shield]: the next hand opens an attack, which a shield may stop",
               [project](Words words) -> std::string {
                   const bool isShield = !words.empty() && words[0] == "shield";
                   DealPair(project(), UniqueResultType::Jacks).IsShieldAttackScenario = isShield;
                   return {};
               });
    driver.Add("island KINGDOM LEVEL: the next attack leads there, with all buildings at this level",
               [project](Words words) -> std::string {
                   if (words.size() != 2)
                       throw DriveError("which kingdom and which level?");
                   auto& debug = project().Get<DebugAttackWithBiomes>();
                   debug.IsActiveDebug = true;
                   debug.IndexBiome = Driving::NumberIn<int>(words[0]);
                   debug.LevelsBuildings = Driving::NumberIn<int>(words[1]);
                   return {};
               });
    driver.Add("armageddon: attacks hit all buildings at once, or one again",
               [project](Words) -> std::string {
                   auto& debug = project().Get<DebugAttackWithBiomes>();
                   debug.IsArmageddon = !debug.IsArmageddon;
                   return {};
               });
    driver.Add("queens [PERCENT]: the next hand opens a robbery, which finds so much of the money",
               [project](Words words) -> std::string {
                   const float percent = words.empty() ? 100 : Driving::NumberIn<float>(words[0]);
                   DealPair(project(), UniqueResultType::Queens).RobberyPercentPredictReward = percent;
                   return {};
               });
    driver.Add("bots [Robbery | Attack]: somebody attacks the player", [project](Words words) -> std::string {
        auto& bots = Boot::StartedGame(project()).Get<IBotsService>();
        if (words.empty())
            bots.ForceAttackDebug();
        else
            bots.ForceAttackDebug(AttackCalled(std::string(words[0])));
        return {};
    });
}

}
