#include "features/adrewards/MoneyForAdsRewardPanelPresenter.hpp"

#include "features/adrewards/PlayersAnswer.hpp"
#include "features/shop/ShopTables.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AdRewards {

using namespace engine;
using Foundation::TextToLettersConverter;
using Shop::CustomProductRewardsByBiomeContainer;

std::int64_t MoneyForAdsRewardPanelPresenter::AmountInThisKingdom() const {
    return TableOf<CustomProductRewardsByBiomeContainer>(*_globalBalanceService,
                                                         CustomProductRewardsByBiomeContainer::BuildMetaMoney)
        .AmountIn(_biomeService->GetCurrentKingdomLevel());
}

Task<> MoneyForAdsRewardPanelPresenter::Initialize() {
    _moneyReward = std::make_shared<Rewards::MoneyReward>(AmountInThisKingdom());
    const std::int64_t amount = _moneyReward->MoneyRewardAmount;
    Panel()->Button->SetInteractable(amount > 0);
    Panel()->CountText->SetText("+ " + TextToLettersConverter::FormatWithSpace(amount));
    _analyticService->OpenRewardPopup("Money");
    return {};
}

Task<> MoneyForAdsRewardPanelPresenter::Play(CancellationToken token) {
    const auto reward = _moneyReward;
    if (co_await WaitForInput(Panel(), token))
        co_await _globalRewardsService->ApplyReward(
            reward, false,
            Foundation::MetaDataCreator::Create("Rewarded money for reward", reward->MoneyRewardAmount));
}

}
