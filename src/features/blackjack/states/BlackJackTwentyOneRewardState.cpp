#include "features/blackjack/states/BlackJackTwentyOneRewardState.hpp"

#include "engine/tasks/Pace.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackTwentyOneRewardState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float BeforeVictoryDelay = 0.47f;
    constexpr float AfterVictoryDelay = 0.68f;
    _table->RewardTextPumpAnimation(MachineToken());
    PlaySound(AudioClipName::BlackJackBigWin);
    co_await WasCancelled(Pause(BeforeVictoryDelay, MachineToken()));
    HideScore();
    const Task<> credit = Tolerate(_rewardsCreator->ProcessReward(won.AdditionalReward, ""));
    ResetRewardViews();
    co_await FadeAllCards(token);
    co_await WasCancelled(Pause(AfterVictoryDelay, MachineToken()));
    co_await credit;
    EndState(token);
}

}
