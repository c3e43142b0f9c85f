#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/ui/Button.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Kingdom {

// Tells what the next finished kingdom pays, and leads to the building site.
class KingdomBoomPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> RewardsRoot;
    engine::Ref<engine::Button> MoveToBuildMetaButton;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> Countdown;
    engine::Ref<engine::Image> Kingdom;

private:
    BOOST_DESCRIBE_CLASS(KingdomBoomPanel, (), (RewardsRoot, MoveToBuildMetaButton, Countdown, Kingdom), (),
                         ())
};

}
