#pragma once

#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/states/BlackJackWonState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

// The total of 21, which pays a bonus.
class BlackJackTwentyOneRewardState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
};

}
