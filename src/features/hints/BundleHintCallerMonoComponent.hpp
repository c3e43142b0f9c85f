#pragma once

#include "features/hints/HintCaller.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Hints {

class BundleHintCallerMonoComponent final : public HintCaller {
public:
    void Initialize(Rewards::RewardsList rewardBases) { _rewardsBases = std::move(rewardBases); }

private:
    void HintShow() override { _hintTooltip->SpawnBundleRewardHint(_rewardsBases, GetRect()); }
    Rewards::RewardsList _rewardsBases;
};

}
