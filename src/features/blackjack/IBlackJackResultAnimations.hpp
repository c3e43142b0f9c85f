#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/Task.hpp"

#include <cstdint>

namespace engine {
class Transform;
}

namespace Features::BlackJack {

// What the results of a hand look like. All of them end at once, and give their signals, while the game plays
// by itself.
class IBlackJackTwentyOneStateAnimations {
public:
    virtual ~IBlackJackTwentyOneStateAnimations() = default;
    // The hand's value pumps at the scene's ScorePoint, with rays and confetti.
    virtual engine::Task<> RewardTextPumpAnimation(engine::Ref<engine::Transform> textRoot,
                                                   engine::CancellationToken token) = 0;
};

class IBlackJackDoubleRewardAnimations {
public:
    virtual ~IBlackJackDoubleRewardAnimations() = default;
    // The two cards of the pair jump and lean towards each other.
    virtual engine::Task<> PlayDoubleCardsEvent(engine::CancellationToken token) = 0;
    // True hides the screen's buttons and darkens it, false brings them back.
    virtual engine::Task<> FadeBlackJackPanel(bool isActive, engine::CancellationToken token) = 0;
};

class IBlackJackDoubleEnergyAnimations : public virtual IBlackJackDoubleRewardAnimations {
public:
    // The source is signalled when the energy may be paid.
    virtual engine::Task<> RewardAnimation(engine::CancellationToken token,
                                           engine::CompletionSource<> utc) = 0;
};

class IBlackJackDoubleShieldAnimations : public virtual IBlackJackDoubleRewardAnimations {
public:
    // Signals the first shield that arrives, and the last one.
    virtual engine::Task<> RewardAnimation(std::int64_t shieldsCount, bool isEnergyInsteadOfShields,
                                           engine::CancellationToken token,
                                           engine::CompletionSource<> firstPumpUtc,
                                           engine::CompletionSource<> finalPumpUtc) = 0;
    virtual engine::Task<> PlayEnergyBonusAnimation(std::int64_t energyCount,
                                                    engine::CancellationToken token) = 0;
};

}
