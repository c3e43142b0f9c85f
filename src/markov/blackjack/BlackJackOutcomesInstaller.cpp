#include "markov/blackjack/BlackJackOutcomesInstaller.hpp"

#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "markov/blackjack/BonusNodes.hpp"
#include "markov/blackjack/BorderMeanCalculator.hpp"
#include "markov/blackjack/EventCardsNode.hpp"
#include "markov/blackjack/HandConditions.hpp"
#include "markov/blackjack/HandNodes.hpp"
#include "markov/blackjack/RareNodes.hpp"
#include "markov/chains/EmptyConditionNode.hpp"
#include "markov/conditions/PlayerConditions.hpp"
#include "markov/engine/MarkovTypes.hpp"

namespace Markov {

void InstallBlackJackOutcomes(engine::Scope& scope) {
    MarkovTypes::AddNodes<CalculateDrawOrMoneyNode, CalculateMiniGame, EmptyConditionNode>();
    AddRareNodes();
    AddBonusNodes();
    AddEventCardsNode();
    AddHandConditions();
    AddPlayerConditions();
    scope.BindAs<MarkovProcessConfiguration>("Base", std::string("BlackJackBase"));
    scope.BindAs<MarkovProcessConfiguration>("Improved", std::string("BlackJackImproved"));
    scope.Bind<BlackJackMarkovProcessData>();
    scope.Bind<BorderMeanCalculator>();
    scope.Bind<BlackJackMarkovChain>();
}

}
