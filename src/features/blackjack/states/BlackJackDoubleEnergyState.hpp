#pragma once

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/states/BlackJackWonState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

// A pair that pays energy.
class BlackJackDoubleEnergyState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    // When the animation says so, or when it ends early.
    engine::Task<> ShowEnergy(engine::Task<> moment);

    engine::Inject<IBlackJackDoubleEnergyAnimations> _animations;
};

}
