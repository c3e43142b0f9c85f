#include "features/autobattle/panels/AutoBattleChooseRewardsPanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/autobattle/panels/AutoBattleChooseBox.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<Rewards::SharedReward> AutoBattleChooseRewardsPanelPresenter::Choose(Rewards::RewardsList rewards,
                                                                          CancellationToken token) {
    if (Pace::Current().IsInstant())
        co_return rewards.front(); // nobody is there to choose
    const CompletionSource<Rewards::SharedReward> choice;
    const auto& boxes = Panel()->Boxes;
    for (std::size_t index = 0; index < rewards.size(); ++index) {
        auto& box = boxes.at(index % boxes.size()).Instantiate<AutoBattleChooseBox>(*Panel()->BoxContainer);
        _rewardsViewFactory->Spawn(rewards[index], *box.Target, "AutoBattle_Box");
        _subscriptions += box.CollectButton->Clicked.Subscribe(
            [choice, reward = rewards[index]] { choice.Complete(reward); });
        ScaleTo(box.GetTransform(), 1, 0.3)
            .SetFrom({1, 0.2f, 1})
            .SetDelay(0.06 * double(index))
            .SetEase(Ease::OutBack);
    }
    co_return co_await choice.Wait(std::move(token));
}

}
