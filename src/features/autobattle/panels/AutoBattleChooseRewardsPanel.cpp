#include "features/autobattle/panels/AutoBattleChooseRewardsPanel.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleChooseBox::Open(CancellationToken token) {
    CollectButton->Holder().SetActive(false);
    _box->SetSprite(_openBox);
    _stars->Play();
    PunchScale(_box->GetTransform(), {0.25f, 0.35f, 0}, 0.5, 4);
    PunchPosition(Target->GetTransform(), {0, 60, 0}, 0.45, 2);
    co_await ScaleTo(Target->GetTransform(), 1.3f, 0.45).SetEase(Ease::OutBack).Wait(token);
}

void AutoBattleChooseBox::Leave() {
    CollectButton->SetInteractable(false);
    ScaleTo(GetTransform(), 0.8f, 0.3);
    FadeTo(Holder().AddComponent<CanvasGroup>(), 0.25f, 0.3);
}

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
