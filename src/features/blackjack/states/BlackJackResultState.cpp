#include "features/blackjack/states/BlackJackResultState.hpp"

#include "features/blackjack/states/BlackJackDoubleEnergyState.hpp"
#include "features/blackjack/states/BlackJackDoubleShieldsState.hpp"
#include "features/blackjack/states/BlackJackDoubleShieldsTutorialState.hpp"
#include "features/blackjack/states/BlackJackFoldState.hpp"
#include "features/blackjack/states/BlackJackLoseState.hpp"
#include "features/blackjack/states/BlackJackMoveToGameModeState.hpp"
#include "features/blackjack/states/BlackJackTwentyOneRewardState.hpp"
#include "features/blackjack/states/BlackJackVictoryState.hpp"
#include "tools/api/SimulationTurnData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackResultState::Enter(CancellationToken token) {
    const HandPrize& prize = _payment->Prize();
    _processData->CoinCap += prize.CountedCoins();
    switch (prize.Outcome) {
    case HandOutcome::Nothing:
        LogOverdraw();
        EnterNext<BlackJackLoseState>(token);
        break;
    case HandOutcome::FoldCurrency:
        LogOverdraw();
        EnterNext<BlackJackFoldState>(token);
        break;
    case HandOutcome::Coins:
        StateMachine().EnterState<BlackJackVictoryState>(
            std::make_shared<RewardPayloadData>(std::make_shared<MoneyReward>(prize.CountedCoins())));
        break;
    case HandOutcome::TwentyOne:
        EnterWon<BlackJackTwentyOneRewardState>();
        break;
    case HandOutcome::Energy:
        EnterWon<BlackJackDoubleEnergyState>();
        break;
    case HandOutcome::Shields:
        if (_tutorialService->GetTutorialStage(StageId::BlackJackDoubleShields).IsCompleted)
            EnterWon<BlackJackDoubleShieldsState>();
        else
            EnterWon<BlackJackDoubleShieldsTutorialState>();
        break;
    case HandOutcome::Game:
        StateMachine().EnterState<BlackJackMoveToGameModeState>(
            std::make_shared<RewardPayloadData>(prize.Additional));
        break;
    }
    return {};
}

void BlackJackResultState::LogOverdraw() {
    const auto turn = std::make_shared<Tools::SimulationTurnData>();
    turn->Description = "Score Overdraw";
    turn->Bet = _payment->Prize().FoldCards;
    _gameSimulator->AddLog(turn);
}

}
