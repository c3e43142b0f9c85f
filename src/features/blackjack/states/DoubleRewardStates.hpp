#pragma once

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/ResultStates.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/wallet/IShieldsService.hpp"

namespace Features::BlackJack {

// A pair that pays energy.
class BlackJackDoubleEnergyState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    // When the animation says so, or when it ends early.
    engine::Task<> Credit(Rewards::SharedReward energy, engine::Task<> moment);

    engine::Inject<IBlackJackDoubleEnergyAnimations> _animations;
    engine::Inject<Rewards::IGlobalRewardsService> _globalRewardsService;
};

// A pair that pays shields. Those for which there is no room become energy.
class BlackJackDoubleShieldsState : public BlackJackWonState {
protected:
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;

private:
    struct Counts {
        std::int64_t Won = 0;
        std::int64_t Shields = 0;
        std::int64_t Energy = 0;
    };
    Counts CalculateRewardsCount(const Rewards::SharedReward& reward);
    // Each at its moment of the animation, or when that ends early.
    engine::Task<> CreditShields(std::int64_t count, engine::Task<> firstPump);
    engine::Task<> CreditEnergy(Counts counts, engine::Task<> finalPump);
    template <class Reward>
    engine::Task<> Credit(std::int64_t count);

    engine::Inject<IBlackJackDoubleShieldAnimations> _animations;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
    engine::Inject<Rewards::IGlobalRewardsService> _globalRewardsService;
};

// The player's first ones.
class BlackJackDoubleShieldsTutorialState final : public BlackJackDoubleShieldsState {};

}
