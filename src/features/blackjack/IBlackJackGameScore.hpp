#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::BlackJack {

// The value of the hand as the player reads it. It follows the ScoreCounter by itself:
//     _runtimeService->GameScoreView()->ResolveMonoComponent<IBlackJackGameScore>()
class IBlackJackGameScore {
public:
    virtual ~IBlackJackGameScore() = default;
    // For a hand that has passed 21.
    virtual engine::Task<> TremblingScore() = 0;
    virtual void HideScoreText() = 0;
    virtual void HideScoreTextSmooth() = 0;
    virtual void HideScoreTextForce() = 0;
};

}
