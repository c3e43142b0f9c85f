#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "rewards/reveal/RewardAnimationConfig.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// How rewards are revealed at the table, and what other features have put on its screen. Each place reads as
// none while nothing is there.
class IBlackJackRuntimeService {
public:
    virtual ~IBlackJackRuntimeService() = default;
    using RevealConfig = engine::Config<Rewards::RewardAnimationConfig>;
    virtual const RevealConfig& GameEventRewardsAnimationConfig() const = 0;
    virtual const RevealConfig& StorageRewardsAnimationConfig() const = 0;
    virtual const RevealConfig& MiniSlotRewardsAnimationConfig() const = 0;
    virtual engine::Ref<Foundation::Actor>& ScoreBar() = 0;
    virtual engine::Ref<Foundation::Actor>& GameScoreView() = 0;
    // Of an event that folded hands pay for: when several are on, the one that came last.
    virtual engine::Ref<Foundation::Actor> FoldButton() const = 0;
    [[nodiscard]] virtual engine::Subscription AddFoldButton(engine::Ref<Foundation::Actor> button) = 0;
    virtual engine::Ref<Foundation::Actor>& EventBar() = 0;
};

}
