#include "features/autobattle/panels/AutoBattleChooseRewardsPanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/autobattle/panels/AutoBattleChooseBox.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<AutoBattleShownReward> AutoBattleChooseRewardsPanelPresenter::Choose(Rewards::RewardsList rewards,
                                                                          CancellationToken token) {
    const CompletionSource<std::size_t> choice;
    _boxes.clear();
    const auto& boxes = Panel()->Boxes;
    for (std::size_t index = 0; index < rewards.size(); ++index) {
        auto& box = boxes.at(index % boxes.size()).Instantiate<AutoBattleChooseBox>(*Panel()->BoxContainer);
        _rewardsViewFactory->Spawn(rewards[index], *box.Target, "AutoBattle_Box");
        _boxes.emplace_back(box);
        _subscriptions += box.CollectButton->Clicked.Subscribe([choice, index] { choice.Complete(index); });
        ScaleTo(box.GetTransform(), 1, 0.3)
            .SetFrom({1, 0.2f, 1})
            .SetDelay(0.06 * double(index))
            .SetEase(Ease::OutBack);
    }
    if (Pace::Current().IsInstant())
        choice.Complete(0); // nobody is there to choose
    const std::size_t chosen = co_await choice.Wait(std::move(token));
    _chosen = _boxes.at(chosen);
    co_return AutoBattleShownReward{rewards.at(chosen), _chosen->Target->GetTransform()};
}

Task<> AutoBattleChooseRewardsPanelPresenter::OpenChosen(CancellationToken token) {
    for (const auto& box : _boxes)
        if (box != _chosen)
            box->Leave();
    return _chosen->Open(std::move(token));
}

}
