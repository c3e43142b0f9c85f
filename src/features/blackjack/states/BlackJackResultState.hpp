#pragma once

#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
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
    void EnterWithout(const engine::CancellationToken& token);
    void EnterWith(Rewards::SharedReward reward, Rewards::SharedReward additionalReward);
    template <class Next>
    void EnterWon(Rewards::SharedReward reward, Rewards::SharedReward additionalReward = nullptr) {
        StateMachine().EnterState<Next>(
            std::make_shared<RewardPayloadData>(std::move(reward), std::move(additionalReward)));
    }

    engine::Inject<HandPayment> _payment;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
};

}
