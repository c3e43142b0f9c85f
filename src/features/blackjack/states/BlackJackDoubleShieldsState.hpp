#pragma once

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/BlackJackWonState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

// A pair that pays shields. Those for which there is no room become energy.
class BlackJackDoubleShieldsState : public BlackJackWonState {
protected:
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;

private:
    // Each at its moment of the animation, or when that ends early.
    engine::Task<> ShowShields(engine::Task<> firstPump);
    engine::Task<> ShowEnergy(std::int64_t shields, std::int64_t energy, engine::Task<> finalPump);

    engine::Inject<IBlackJackDoubleShieldAnimations> _animations;
    engine::Inject<IBlackJackScreen> _screen;
};

}
