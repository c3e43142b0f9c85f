#include "features/progression/advancement/KingdomAdvancementCardRewardPanelPresenter.hpp"

namespace Features::Progression {

using namespace engine;

void KingdomAdvancementCardRewardPanelPresenter::Construct(KingdomAdvancementCardData cardData,
                                                           std::optional<Vector3> crownFrom,
                                                           std::function<Task<>()> payBonus) {
    _cardData = std::move(cardData);
    _crownFrom = crownFrom;
    _payBonus = std::move(payBonus);
}

Task<> KingdomAdvancementCardRewardPanelPresenter::Initialize() {
    Panel()->Card->Resolve(_cardData.Type);
    Panel()->Bonus->Show(_cardData);
    Panel()->Animation->InitializeAnimationView(_cardData, _crownFrom);
    return {};
}

Task<> KingdomAdvancementCardRewardPanelPresenter::Play(CancellationToken token) {
    const Ref panel = Panel();
    const Task<> tap = panel->CloseButton->WaitForClick(token); // it can be tapped before the card rests
    co_await panel->Animation->RewardCard(token);
    co_await tap;
    const Task<> bonus = CollectBonus();
    co_await panel->Animation->CollectCard(token);
    co_await bonus;
}

Task<> KingdomAdvancementCardRewardPanelPresenter::CollectBonus() {
    const Ref<Image> icon = Panel()->Bonus->Icon();
    if (icon && icon->IsRunning()) {
        const auto reward =
            _rewardTypeExtensions->CreateReward(_cardData.RewardType, std::to_string(_cardData.CountReward));
        co_await _flyingEffectsService->PlayBoilingFlyingElements(
            icon->GetTransform(), _counters->PlaceFor(reward), icon->GetSprite(), _cardData.CountReward);
    }
    co_await _payBonus();
}

}
