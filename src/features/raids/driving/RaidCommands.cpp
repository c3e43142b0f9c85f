#include "features/raids/driving/RaidCommands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IScenesPreloader.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/states/CardsToDraw.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/attack/DebugAttackWithBiomes.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Raids {

using namespace engine;
using BlackJack::CardType;
using BlackJack::CardValueType;
using BlackJack::UniqueResultType;
using Driving::DriveError;
using Markov::BlackJackMarkovProcessData;
using Words = Driving::Driver::Words;

namespace {

// Two of this value, which open the mode of this scene.
template <class Decide>
void Deal(Scope& project, UniqueResultType result, CardValueType value, const char* scene,
          const Decide& decide) {
    const auto& table = project.Get<Boot::IGameModesService>().BlackJack();
    if (!table)
        throw DriveError("there is no table yet");
    auto& decided = *table->Resolve<BlackJackMarkovProcessData>();
    decided.CleanUp();
    decided.Result = result;
    decide(decided);
    const auto& deck = *table->Resolve<BlackJack::IDeckDataService>();
    const BlackJack::Deck cards = deck.CreateGameDeck();
    auto& hand = table->Resolve<BlackJack::CardsToDraw>()->Cards;
    hand.clear();
    for (const CardType color : {CardType::Blue, CardType::Green})
        hand.push_back(*cards.Find(deck.GetCardId(color, value)));
    project.Get<Boot::IScenesPreloader>().PreLoad(scene);
}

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
                   Deal(project(), UniqueResultType::Jacks, CardValueType::Jack, "BiomeAttackGameScene",
                        [&](auto& decided) { decided.IsShieldAttackScenario = isShield; });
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
                   Deal(project(), UniqueResultType::Queens, CardValueType::Queen, "GatesRobberyGameScene",
                        [&](auto& decided) { decided.RobberyPercentPredictReward = percent; });
                   return {};
               });
    driver.Add("bots [Robbery | Attack]: somebody attacks the player", [project](Words words) -> std::string {
        auto& bots = project().Get<IBotsService>();
        if (words.empty())
            bots.ForceAttackDebug();
        else
            bots.ForceAttackDebug(AttackCalled(std::string(words[0])));
        return {};
    });
}

}
