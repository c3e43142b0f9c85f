#include "features/adrewards/MoneyForAdsRewardPanelPresenter.hpp"

#include "features/adrewards/PlayersAnswer.hpp"
#include "features/shop/ShopTables.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "logging/Log.hpp"

namespace Features::AdRewards {

using namespace engine;
using Foundation::TextToLettersConverter;
using Shop::CustomProductRewardsByBiomeContainer;

std::int64_t MoneyForAdsRewardPanelPresenter::AmountInThisKingdom() const {
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    const auto& amounts = TableOf<CustomProductRewardsByBiomeContainer>(
        *_globalBalanceService, CustomProductRewardsByBiomeContainer::BuildMetaMoney);
    if (const auto* row = amounts.Get(kingdom))
        return row->Amount;
    Log::Balance::Error("{} has no coins for kingdom {}, nothing can be taken",
                        CustomProductRewardsByBiomeContainer::BuildMetaMoney, kingdom);
    return 0;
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
