#pragma once

#include "features/autobattle/panels/AutoBattleChooseRewardsPanel.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleChooseRewardsPanelPresenter final : public Ui::PanelPresenter<AutoBattleChooseRewardsPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    // Ends with the player's choice.
    engine::Task<Rewards::SharedReward> Choose(Rewards::RewardsList rewards, engine::CancellationToken token);

private:
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
