#pragma once

#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// Decides which step shows what the hand has won.
class BlackJackResultState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void LogOverdraw();
    template <class Next>
    void EnterWon() {
        const HandPrize& prize = _payment->Prize();
        StateMachine().EnterState<Next>(std::make_shared<RewardPayloadData>(
            prize.Score ? prize.Score->Reward : nullptr, prize.Additional));
    }

    engine::Inject<HandPayment> _payment;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
};

}
