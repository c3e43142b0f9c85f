#pragma once

#include "engine/tasks/CompletionSource.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

// One of the boxes; its reward is seen before the choice.
class AutoBattleChooseBox final : public engine::Component {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> Target;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleChooseBox, (), (CollectButton, Target), (), ())
};

class AutoBattleChooseRewardsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> BoxContainer;
    std::vector<engine::TemplateHandle> Boxes; // in turn

private:
    BOOST_DESCRIBE_CLASS(AutoBattleChooseRewardsPanel, (), (BoxContainer, Boxes), (), ())
};

class AutoBattleChooseRewardsPanelPresenter final : public Ui::PanelPresenter<AutoBattleChooseRewardsPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    // Ends with the player's choice.
    engine::Task<Rewards::SharedReward> Choose(Rewards::RewardsList rewards, engine::CancellationToken token);

private:
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
