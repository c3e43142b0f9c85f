#pragma once

#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/states/BlackJackWonState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

// A total that pays coins, or a pair that does.
class BlackJackVictoryState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
};

}
