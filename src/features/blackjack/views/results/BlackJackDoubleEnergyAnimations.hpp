/*
 * Declares the energy variant of the pair reward. The card jump and the panel fade are passed on
 * to the shared pair object, and only the reward itself is done here.
 */
#pragma once

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/blackjack/views/results/BlackJackDoubleRewardAnimations.hpp"

namespace Features::BlackJack {

// A pair that pays energy: it bursts out of the cards and charges the bar.
class BlackJackDoubleEnergyAnimations final : public engine::Object, public IBlackJackDoubleEnergyAnimations {
public:
    engine::Task<> PlayDoubleCardsEvent(engine::CancellationToken token) override {
        return _pair->PlayDoubleCardsEvent(std::move(token));
    }
    engine::Task<> FadeBlackJackPanel(bool isActive, engine::CancellationToken token) override {
        return _pair->FadeBlackJackPanel(isActive, std::move(token));
    }
    // Completes utc partway, when the bar starts to pulse; the task itself ends later, with the
    // panel fade.
    engine::Task<> RewardAnimation(engine::CancellationToken token, engine::CompletionSource<> utc) override;

private:
    // Plays one sound, then pumpCount pulses 0.08 apart.
    engine::Task<> IconMultiplyPumpAnimation(int pumpCount, engine::CancellationToken token);

    engine::Inject<BlackJackDoubleRewardAnimations> _pair;
    engine::Inject<IEnergyViewService> _energyViewService;
};

}
