#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/plinko/rules/PlinkoDataService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// The bag of what was won here: a tap shows what is in it, the next one closes it.
class PlinkoBagMonoComponent final : public engine::Component {
public:
    void Show();
    void Hide();

    void OnEnabled() override;
    void OnDisabled() override { _subscriptions.Clear(); }

private:
    void PlaySound();

    engine::Ref<engine::Button> _bagButton;
    engine::Ref<engine::Button> _panelBagButton; // covers the screen while the bag is open
    engine::Ref<engine::RectTransform> _rewardPanel;
    engine::Ref<engine::SceneObject> _rewards;
    engine::Ref<engine::SceneObject> _emptyBagText, _allWonText;
    engine::TemplateHandle _rewardTemplate;
    std::optional<engine::Vector2> _defaultRootSize;
    engine::Subscriptions _subscriptions;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<Rewards::IMergerRewardsService> _merger;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoBagMonoComponent, (), (), (),
                         (_bagButton, _panelBagButton, _rewardPanel, _rewards, _emptyBagText, _allWonText,
                          _rewardTemplate))
};

}
