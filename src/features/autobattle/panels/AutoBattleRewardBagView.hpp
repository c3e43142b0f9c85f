#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "rewards/model/IMergerRewardsService.hpp"

namespace Features::AutoBattle {

// The bag on the battle's screen. A tap shows what is in it.
class AutoBattleRewardBagView final : public engine::Component {
public:
    engine::Transform& BagTransform() const { return _bagButton->GetTransform(); }
    void OnStarted() override;
    // Something has landed in it.
    void Pump() const { PunchScale(BagTransform(), engine::Vector3::All(0.15f), 0.25, 3); }
    // Alone, while the panel around it is hidden; and with its panel again.
    void EnableBag() const;
    void DisableBag();

    // Its list, where it is open.
    void Close();

private:
    void Show();
    void Hide();
    void FitPanel(int count);

    engine::Ref<engine::CanvasGroup> _group;
    engine::Ref<engine::Button> _bagButton, _panelBagButton;
    engine::Ref<engine::RectTransform> _rewardPanel;
    engine::Ref<engine::SceneObject> _rows, _emptyBagText;
    engine::Subscriptions _subscriptions;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
    engine::Inject<Rewards::IMergerRewardsService> _merger;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    BOOST_DESCRIBE_CLASS(AutoBattleRewardBagView, (), (), (),
                         (_group, _bagButton, _panelBagButton, _rewardPanel, _rows, _emptyBagText))
};

}
