#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/raids/raid/RaidSumMonoComponent.hpp"
#include "ui/components/VisualUIPlayerMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Raids {

// Whom the player attacks, the marks over his buildings, and in the end the result.
class BiomeAttackGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> RevengeButton, NextButton;
    engine::Ref<Ui::VisualUIPlayerMonoComponent> Enemy;
    engine::Ref<engine::RectTransform> TargetsRoot;
    // The whole screen, for taps while the airship comes.
    engine::Ref<engine::SceneObject> HurryArea;
    // Calls the airship; waits below the screen.
    engine::Ref<engine::RectTransform> RadioSet;
    engine::Ref<RaidSumMonoComponent> Reward;
    engine::Ref<engine::CanvasGroup> Result;
    engine::Ref<engine::RectTransform> ResultRoot;
    // One of the two belongs to the result.
    engine::Ref<engine::SceneObject> BlockedTextGroup, StolenTextGroup;

private:
    BOOST_DESCRIBE_CLASS(BiomeAttackGamePanel, (),
                         (RevengeButton, NextButton, Enemy, TargetsRoot, HurryArea, RadioSet, Reward, Result,
                          ResultRoot, BlockedTextGroup, StolenTextGroup),
                         (), ())
};

}
