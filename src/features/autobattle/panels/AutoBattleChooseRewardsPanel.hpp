#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/autobattle/panels/AutoBattleShownReward.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

// One of the boxes; its reward is seen before the choice.
class AutoBattleChooseBox final : public engine::Component {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> Target;
    // It leaps up, and its reward out of it.
    engine::Task<> Open(engine::CancellationToken token);
    // It makes room for the chosen one.
    void Leave();

private:
    engine::Ref<engine::Image> _box;
    engine::SpriteHandle _openBox;
    engine::Ref<engine::ParticleSystem> _stars;
    BOOST_DESCRIBE_CLASS(AutoBattleChooseBox, (), (CollectButton, Target), (), (_box, _openBox, _stars))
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
    engine::Task<AutoBattleShownReward> Choose(Rewards::RewardsList rewards, engine::CancellationToken token);
    engine::Task<> OpenChosen(engine::CancellationToken token);

private:
    std::vector<engine::Ref<AutoBattleChooseBox>> _boxes;
    engine::Ref<AutoBattleChooseBox> _chosen;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
