#include "features/plinko/panel/PlinkoBagMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::Plinko {

using namespace engine;

namespace {

constexpr std::size_t rewardsInRow = 5;
constexpr float heightOfRow = 150;
constexpr float highest = 1450; // what the screen has room for; a fuller bag is drawn smaller

}

void PlinkoBagMonoComponent::OnEnabled() {
    _subscriptions += _bagButton->Clicked.Subscribe([this] { Show(); });
    _subscriptions += _panelBagButton->Clicked.Subscribe([this] { Hide(); });
}

void PlinkoBagMonoComponent::PlaySound() {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::PlinkoEventMode,
                              Presentation::AudioClipName::PlinkoOpenBag, Presentation::SoundType::Sound);
}

void PlinkoBagMonoComponent::Show() {
    PlaySound();
    const Rewards::RewardsList bag = _merger->AddUp(_dataService->SaveData().BagRewards);
    _emptyBagText->SetActive(bag.empty() && !_dataService->AreAllPrizesWon());
    _allWonText->SetActive(bag.empty() && _dataService->AreAllPrizesWon());
    if (!_defaultRootSize)
        _defaultRootSize = _rewardPanel->SizeDelta();
    const Vector2 size = *_defaultRootSize + Vector2{0, heightOfRow * float(bag.size() / rewardsInRow)};
    _rewardPanel->SetSizeDelta(size);
    const float scale = std::min(1.f, highest / size.y);
    ScaleTo(*_rewardPanel, scale, 0.2).SetFrom(Vector3::All(0.4f * scale)).SetEase(Ease::OutBack);
    for (const Rewards::SharedReward& reward : bag)
        _rewardTemplate.Instantiate<Rewards::RewardViewMonoComponent>(*_rewards).InitializeWithIcon(reward);
    _panelBagButton->Holder().SetActive(true);
}

void PlinkoBagMonoComponent::Hide() {
    PlaySound();
    for (const auto& reward : _rewards->Children())
        reward->Destroy();
    _panelBagButton->Holder().SetActive(false);
}

}
