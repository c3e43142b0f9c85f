#pragma once

#include "features/autobattle/panels/AutoBattleCompleteLevelPanel.hpp"
#include "features/autobattle/panels/AutoBattleShownReward.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleCompleteLevelPanelPresenter final : public Ui::PanelPresenter<AutoBattleCompleteLevelPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    std::vector<AutoBattleShownReward> SpawnRewards(const Rewards::RewardsList& rewards, int levelNumber);

private:
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
