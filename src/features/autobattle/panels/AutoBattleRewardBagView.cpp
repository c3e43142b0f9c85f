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

void AutoBattleRewardBagView::DisableBag() {
    Close(); // the player may have looked into it meanwhile
    FadeTo(*_group, 0, 0.2).OnKill([group = _group] {
        if (!group)
            return;
        group->IgnoresParentGroups = false;
        group->Alpha = 1;
    });
}

void AutoBattleRewardBagView::Show() {
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, AudioClipName::AutoBattleOpenBag,
                              SoundType::Sound);
    const Rewards::RewardsList bag = _merger->AddUp(_saveLoadService->Battle().BagRewards);
    for (const auto& reward : bag)
        _rewardsViewFactory->Spawn(reward, *_rows, "AutoBattle_Bag");
    FitPanel(int(bag.size()));
    _emptyBagText->SetActive(bag.empty());
    _panelBagButton->Holder().SetActive(true);
    ScaleTo(*_rewardPanel, 1, 0.2).SetFrom(Vector3::All(0.4f)).SetEase(Ease::OutBack);
}

void AutoBattleRewardBagView::FitPanel(int count) {
    constexpr int usualColumns = 4, mostRows = 6;
    constexpr float rowHeight = 190;
    constexpr Vector2 frame{100, 90};
    const int columns = std::max(usualColumns, (count + mostRows - 1) / mostRows);
    const int rows = std::max(1, (count + columns - 1) / columns);
    const float scale = float(usualColumns) / float(columns); // a full bag's rewards are smaller
    const Vector2 room{_rewardPanel->Size().x - frame.x, rowHeight * scale * float(rows)};
    _rewardPanel->SetSize(room + frame);
    _rows->GetTransform().SetLocalScale(Vector3::All(scale));
    _rows->Rect()->SetSize(room / scale);
}

void AutoBattleRewardBagView::Close() {
    if (_panelBagButton->Holder().IsActiveItself())
        Hide();
}

void AutoBattleRewardBagView::Hide() {
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, AudioClipName::AutoBattleOpenBag,
                              SoundType::Sound);
    _panelBagButton->Holder().SetActive(false);
    for (const auto& row : _rows->Children())
        row->Destroy();
}

}
