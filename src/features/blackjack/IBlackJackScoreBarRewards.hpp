#pragma once

namespace Features::BlackJack {

// The rewards marked on the score bar:
//     _runtimeService->ScoreBar()->ResolveMonoComponent<IBlackJackScoreBarRewards>()
class IBlackJackScoreBarRewards {
public:
    virtual ~IBlackJackScoreBarRewards() = default;
    // After a hand: the marks that it has reached shrink again.
    virtual void ResetRewardViews() = 0;
};

}
