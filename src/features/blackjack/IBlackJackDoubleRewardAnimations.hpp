#pragma once

#include "engine/tasks/CompletionSource.hpp"

#include <cstdint>

namespace Features::BlackJack {

// The large animations for a pair that pays energy or shields.
class IBlackJackDoubleRewardAnimations {
public:
    virtual ~IBlackJackDoubleRewardAnimations() = default;
    // The pair of cards shakes.
    virtual engine::Task<> PlayDoubleCardsEvent(engine::CancellationToken token) = 0;
    // Hides the buttons and darkens the screen, or brings them back.
    virtual engine::Task<> FadeBlackJackPanel(bool isActive, engine::CancellationToken token) = 0;
};

class IBlackJackDoubleEnergyAnimations : public IBlackJackDoubleRewardAnimations {
public:
    // The source is signalled when the energy is to be paid.
    virtual engine::Task<> RewardAnimation(engine::CancellationToken token,
                                           engine::CompletionSource<> utc) = 0;
};

class IBlackJackDoubleShieldAnimations : public IBlackJackDoubleRewardAnimations {
public:
    // The sources are signalled when the first shield has landed and when the last one has.
    virtual engine::Task<> RewardAnimation(std::int64_t shieldsCount, bool isEnergyInsteadOfShields,
                                           engine::CancellationToken token,
                                           engine::CompletionSource<> firstPumpUtc,
                                           engine::CompletionSource<> finalPumpUtc) = 0;
    // For what there was no room for.
    virtual engine::Task<> PlayEnergyBonusAnimation(std::int64_t energyCount,
                                                    engine::CancellationToken token) = 0;
};

}
