#include "features/autobattle/panels/AutoBattleCompleteLevelPanelPresenter.hpp"

#include "engine/scene/SceneObject.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/widgets/PopIn.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

void AutoBattleCompleteLevelPanelPresenter::SpawnRewards(const Rewards::RewardsList& rewards,
                                                         int levelNumber) {
    Panel()->Title->SetText(fmt::format("Level {} complete", levelNumber));
    for (const auto& reward : rewards) {
        const bool isMoney = dynamic_cast<const Rewards::MoneyReward*>(reward.get()) != nullptr;
        const auto& tile = isMoney ? Panel()->MoneyTile : Panel()->Tile;
        _rewardsViewFactory->Spawn(reward, *tile.Instantiate(*Panel()->RewardsRoot).Child("Reward"),
                                   "AutoBattle_Level");
    }
    if (auto* pop = Panel()->RewardsRoot->Get<Ui::PopIn>())
        pop->Play();
}

}
