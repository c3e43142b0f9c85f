#pragma once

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
    virtual engine::Ref<Foundation::Actor>& FoldButton() = 0;
    virtual engine::Ref<Foundation::Actor>& EventBar() = 0;
};

}
