#pragma once

#include "features/autobattle/panels/AutoBattleChooseBox.hpp"
#include "features/autobattle/panels/AutoBattleChooseRewardsPanel.hpp"
#include "features/autobattle/panels/AutoBattleShownReward.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleChooseRewardsPanelPresenter final : public Ui::PanelPresenter<AutoBattleChooseRewardsPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    // Ends with the player's choice.
    engine::Task<AutoBattleShownReward> Choose(Rewards::RewardsList rewards, engine::CancellationToken token);
    engine::Task<> OpenChosen(engine::CancellationToken token);

private:
    std::vector<engine::Ref<AutoBattleChooseBox>> _boxes;
    engine::Ref<AutoBattleChooseBox> _chosen;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
