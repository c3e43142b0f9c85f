#include "features/progression/KingdomAdvancementService.hpp"

#include "logging/Log.hpp"

namespace Features::Progression {

using namespace engine;
using Rewards::MainRewardType;

void KingdomAdvancementService::Initialize() {
    _subscriptions += _wallet->Crown.Balance.OnValueChanged(
        [this](std::int64_t crowns) { _dataService->CheckCardsToOpen(crowns); });
}

Task<> KingdomAdvancementService::CardReceived(KingdomAdvancementCardData cardData) {
    const MainRewardType type = cardData.RewardType;
    if (type != MainRewardType::Money && type != MainRewardType::Energy)
        return {};
    _giveoutRewardsService->AddReward(
        _rewardTypeExtensions->CreateReward(type, std::to_string(cardData.CountReward)),
        Foundation::MetaDataCreator::Create("Kingdom advancement bonus reward",
                                            fmt::format("{} {}", cardData.CountReward, NameOf(type))));
    return _giveoutRewardsService->GiveRewardsWithoutWindow();
}

}
