#pragma once

#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/views/score/BlackJackScoreBarFillBarMonoComponent.hpp"
#include "features/blackjack/views/score/ScoreBarRewardView.hpp"

namespace Features::BlackJack {

// Makes the marks grow that the hand has reached.
class BlackJackScoreBarRewardsMonoComponent final : public engine::Component {
public:
    // The mark that grew last.
    const engine::Ref<ScoreBarRewardView>& ActiveRewardView() const { return _activeRewardView; }
    // At the end of a hand.
    void ResetRewardViews();

    void OnStarted() override;
    void OnDisabled() override;
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    void LabelRewardViews();
    void OnScoreChanged(int score);

    engine::Ref<BlackJackScoreBarFillBarMonoComponent> _fillBar;
    std::vector<engine::Ref<ScoreBarRewardView>> _rewardViews;
    engine::Ref<ScoreBarRewardView> _activeRewardView;
    engine::Subscriptions _subscriptions;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    BOOST_DESCRIBE_CLASS(BlackJackScoreBarRewardsMonoComponent, (), (), (), (_fillBar, _rewardViews))
};

}
