#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/plinko/panel/PlinkoBagMonoComponent.hpp"
#include "features/plinko/panel/PlinkoProgressRewardsMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Plinko {

// What stands above the board.
class PlinkoGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> ExitButton, InfoButton, BagButton, MultiplierButton;
    engine::Ref<engine::Text> BallsCounter, MultiplierCounter;
    engine::Ref<engine::CanvasGroup> MaxBetTitle;
    engine::Ref<engine::SceneObject> BetNotice;
    engine::Ref<engine::Image> MultiplierImage;
    engine::SpriteHandle DefaultMultiplierButton, MaxMultiplierButton;
    engine::Ref<PlinkoProgressRewardsMonoComponent> Progress;
    // The whole screen, for taps while a ball falls.
    engine::Ref<engine::SceneObject> HurryArea;

private:
    BOOST_DESCRIBE_CLASS(PlinkoGamePanel, (),
                         (ExitButton, InfoButton, BagButton, MultiplierButton, BallsCounter,
                          MultiplierCounter, MaxBetTitle, BetNotice, MultiplierImage, DefaultMultiplierButton,
                          MaxMultiplierButton, Progress, HurryArea),
                         (), ())
};

// Tells how the game is played.
class PlinkoInfoPanel final : public Ui::PanelBase {};
using PlinkoInfoPanelPresenter = Ui::SilentPresenter<PlinkoInfoPanel>;

}
