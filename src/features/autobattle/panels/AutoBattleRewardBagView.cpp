#include "features/autobattle/panels/AutoBattleRewardBagView.hpp"

#include "engine/ui/Fades.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;

void AutoBattleRewardBagView::OnStarted() {
    _panelBagButton->Holder().SetActive(false);
    _subscriptions += _bagButton->Clicked.Subscribe([this] { Show(); });
    _subscriptions += _panelBagButton->Clicked.Subscribe([this] { Hide(); });
}

void AutoBattleRewardBagView::EnableBag() const {
    _group->IgnoresParentGroups = true;
    FadeTo(*_group, 1, 0.1).SetFrom(0);
}

void AutoBattleRewardBagView::DisableBag() const {
    FadeTo(*_group, 0, 0.2).OnKill([group = _group] {
        if (!group)
            return;
        group->IgnoresParentGroups = false;
        group->Alpha = 1;
    });
}

void AutoBattleRewardBagView::Show() {
    constexpr int columns = 4;
    constexpr float rowHeight = 190, frame = 90;
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, AudioClipName::AutoBattleOpenBag,
                              SoundType::Sound);
    const Rewards::RewardsList bag = Rewards::CopyOf(_saveLoadService->Battle().BagRewards);
    for (const auto& reward : bag)
        _rewardsViewFactory->Spawn(reward, *_rows, "AutoBattle_Bag");
    const int rows = std::max(1, (int(bag.size()) + columns - 1) / columns);
    _rewardPanel->SetSize({_rewardPanel->Size().x, frame + rowHeight * float(rows)});
    _emptyBagText->SetActive(bag.empty());
    _panelBagButton->Holder().SetActive(true);
    ScaleTo(*_rewardPanel, 1, 0.2).SetFrom(Vector3::All(0.4f)).SetEase(Ease::OutBack);
}

void AutoBattleRewardBagView::Hide() {
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, AudioClipName::AutoBattleOpenBag,
                              SoundType::Sound);
    _panelBagButton->Holder().SetActive(false);
    for (const auto& row : _rows->Children())
        row->Destroy();
}

}
