#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/autobattle/panels/AutoBattleShownReward.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::AutoBattle {

// What a won level brings.
class AutoBattleCompleteLevelPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> RewardsRoot;
    engine::Ref<engine::Text> Title;
    engine::TemplateHandle Tile, MoneyTile;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleCompleteLevelPanel, (),
                         (CollectButton, RewardsRoot, Title, Tile, MoneyTile), (), ())
};

class AutoBattleCompleteLevelPanelPresenter final : public Ui::PanelPresenter<AutoBattleCompleteLevelPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    std::vector<AutoBattleShownReward> SpawnRewards(const Rewards::RewardsList& rewards, int levelNumber);

private:
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
