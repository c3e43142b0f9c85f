#include "features/autobattle/panels/AutoBattleCompleteLevelPanelPresenter.hpp"

#include "engine/scene/SceneObject.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/widgets/PopIn.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace engine;

std::vector<AutoBattleShownReward>
AutoBattleCompleteLevelPanelPresenter::SpawnRewards(const Rewards::RewardsList& rewards, int levelNumber) {
    std::vector<AutoBattleShownReward> shown;
    Panel()->Title->SetText(fmt::format("Level {} complete", levelNumber));
    for (const auto& reward : rewards) {
        const bool isMoney = dynamic_cast<const Rewards::MoneyReward*>(reward.get()) != nullptr;
        const auto& tile = isMoney ? Panel()->MoneyTile : Panel()->Tile;
        SceneObject& place = *tile.Instantiate(*Panel()->RewardsRoot).Child("Reward");
        _rewardsViewFactory->Spawn(reward, place, "AutoBattle_Level");
        shown.push_back({reward, place.GetTransform()});
    }
    if (auto* pop = Panel()->RewardsRoot->Get<Ui::PopIn>())
        pop->Play();
    return shown;
}

}
