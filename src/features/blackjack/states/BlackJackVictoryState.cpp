#include "features/blackjack/states/BlackJackVictoryState.hpp"

#include "engine/tasks/Pace.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackVictoryState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float BeforeVictoryDelay = 0.35f;
    co_await WasCancelled(Pause(BeforeVictoryDelay, MachineToken()));
    HideScore();
    ResetRewardViews();
    co_await Tolerate(_rewardsCreator->ProcessReward(won.Reward, ""));
    co_await FadeAllCards(token);
    EndState(token);
}

}
