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
    if (prize.Score)
        EnterWith(prize.Score->Reward, prize.Additional);
    else
        EnterWithout(token);
    return {};
}

void BlackJackResultState::EnterWithout(const CancellationToken& token) {
    const auto turn = std::make_shared<Tools::SimulationTurnData>();
    turn->Description = "Score Overdraw";
    turn->Bet = _deckLevelsService->GetFoldCardsMultiplier();
    _gameSimulator->AddLog(turn);
    if (_payment->Prize().FoldCurrency > 0)
        EnterNext<BlackJackFoldState>(token);
    else
        EnterNext<BlackJackLoseState>(token);
}

void BlackJackResultState::EnterWith(SharedReward reward, SharedReward additionalReward) {
    const RewardBase* won = additionalReward.get();
    if (dynamic_cast<const GameModeReward*>(won))
        return EnterWon<BlackJackMoveToGameModeState>(additionalReward);
    if (dynamic_cast<const EnergyReward*>(won))
        return EnterWon<BlackJackDoubleEnergyState>(reward, additionalReward);
    if (dynamic_cast<const ShieldsReward*>(won)) {
        if (_tutorialService->GetTutorialStage(StageId::BlackJackDoubleShields).IsCompleted)
            return EnterWon<BlackJackDoubleShieldsState>(reward, additionalReward);
        return EnterWon<BlackJackDoubleShieldsTutorialState>(reward, additionalReward);
    }
    if (dynamic_cast<const BlackJackReward*>(won))
        return EnterWon<BlackJackTwentyOneRewardState>(reward, additionalReward);
    if (won)
        Tolerate(_rewardsCreator->ProcessReward(additionalReward, ""));
    EnterWon<BlackJackVictoryState>(reward);
}

}
