#include "features/magicnumber/MagicNumberRewardClaimService.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::MagicNumber {

using namespace Rewards;

void MagicNumberRewardClaimService::Build(const std::vector<MagicNumberRewardData>& rows) {
    RewardsList rewards;
    for (const MagicNumberRewardData& row : rows)
        if (auto reward = _rewardTypeExtensions->CreateReward(row.RewardType, row.Amount))
            rewards.push_back(std::move(reward));
    _biomeMultiplierService->MultiplyGameRewards(rewards);
    _bundleReward = _mergerRewardsService->AddUp(rewards);
}

void MagicNumberRewardClaimService::Claim() {
    auto reason = Foundation::MetaDataCreator::Create("Magic Number Complete", "Magic Number Complete");
    reason.CallId = "magic-number " + GenerateId(_run->ContentData());
    _giveoutRewardsService->AddReward(_bundleReward, reason);
    _dataService->Finish();
}

engine::Task<> MagicNumberRewardClaimService::Show() {
    _panelService->GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupGiveout(SpawnType::Chest, GiftType::BlueYellowGiftBox, RewardsPanelCurrencyViewType::Show);
    return _giveoutRewardsService->PlayRewardsGiveout();
}

}
