#include "features/magicnumber/MagicNumberRewardClaimService.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::MagicNumber {

using namespace Rewards;

void MagicNumberRewardClaimService::Build(const std::vector<MagicNumberRewardData>& rows) {
    for (const MagicNumberRewardData& row : rows)
        if (auto reward = _rewardTypeExtensions->CreateReward(row.RewardType, row.Amount)) {
            _biomeMultiplierService->MultiplyGameRewards(reward);
            Add(std::move(reward));
        }
}

void MagicNumberRewardClaimService::Add(SharedReward reward) {
    const auto same = std::ranges::find_if(_bundleReward, [&](const SharedReward& each) {
        return each->BreedReward() == reward->BreedReward();
    });
    if (same != _bundleReward.end() && reward->Value() > 0)
        _mergerRewardsService->MergeRewards(same->get(), reward.get());
    else
        _bundleReward.push_back(std::move(reward));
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
