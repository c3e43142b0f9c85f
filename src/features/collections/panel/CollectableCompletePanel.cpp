#include "features/collections/panel/CollectableCompletePanel.hpp"

#include "features/collections/panel/RewardsText.hpp"

namespace Features::Collections {

void CollectableCompletePanel::ShowRewards(const Rewards::RewardsList& rewards) {
    _rewards->SetText(RewardsText(rewards));
}

}
