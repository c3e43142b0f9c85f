#include "features/autobattle/panels/AutoBattleCompleteLevelPanel.hpp"

#include "rewards/views/RewardViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

void AutoBattleCompleteLevelPanelPresenter::SpawnRewards(const Rewards::RewardsList& rewards,
                                                         int levelNumber) {
    Panel()->Title->SetText(fmt::format("Level {} complete", levelNumber));
    for (const auto& reward : rewards)
        _rewardsViewFactory->Spawn(reward, *Panel()->RewardsRoot, "AutoBattle_Level");
    if (auto* pop = Panel()->RewardsRoot->Get<Ui::PopIn>())
        pop->Play();
}

}
