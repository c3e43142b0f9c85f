#include "features/blackjack/scene/BlackJackInstaller.hpp"

#include "boot/IGameModesService.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "features/blackjack/game/BlackJackGameService.hpp"
#include "features/blackjack/game/BlackJackRuntimeService.hpp"
#include "features/blackjack/input/AutoRollService.hpp"
#include "features/blackjack/input/BlackJackInputToUIService.hpp"
#include "features/blackjack/input/DeckClickController.hpp"
#include "features/blackjack/rewards/BlackJackRewardsCreator.hpp"
#include "features/blackjack/rewards/BlackJackRewardsService.hpp"
#include "features/blackjack/rewards/BlackJackRulesService.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/scenarios/BlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/states/BlackJackStateMachine.hpp"
#include "features/blackjack/states/EarlyBet.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"
#include "features/blackjack/states/TutorialPointer.hpp"

namespace Features::BlackJack {

void InstallBlackJack(engine::Scope& scope) {
    using Scenarios = IBlackJackCustomRewardsScenarioService;
    InstallDecks(scope);
    scope.Bind<BlackJackGameService, IBlackJackGameService>();
    scope.Bind<BlackJackRuntimeService, IBlackJackRuntimeService>();
    scope.Bind<CardsToDraw>();
    scope.Bind<BlackJackRewardsService, IRewardsService>();
    scope.Bind<HandPayment, IWonGameService>();
    scope.Bind<BlackJackRewardsCreator, IBlackJackRewardsCreator>();
    scope.Bind<BlackJackRulesService, IBlackJackRulesService>();
    scope.Bind<AutoRollService, IAutoRollService>();
    scope.Bind<DeckClickController, IDeckClickController>();
    scope.Bind<BlackJackInputToUIService, IBlackJackInputToUIService>();
    scope.BindAs<BlackJackCustomRewardsScenarioService, Scenarios>(Scenarios::PreRewardsScenario);
    scope.BindAs<BlackJackCustomRewardsScenarioService, Scenarios>(Scenarios::PostRewardsScenario);
    scope.Bind<EarlyBet>();
    scope.Bind<SimulatedDetours>();
    scope.Bind<TutorialPointer>();
    scope.Bind<BlackJackStateMachine>(&scope);
}

void StartBlackJack(engine::Scope& scope) {
    auto& machine = scope.Get<BlackJackStateMachine>();
    scope.Get<Boot::IGameModesService>().BlackJack() = machine;
    machine.Initialize();
}

}
