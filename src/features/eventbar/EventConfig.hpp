#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::EventBar {

// The look of a run; its row in the calendar names the file.
struct EventConfig {
    Ui::PanelData Panel;
    // On the cards that bring points.
    engine::SpriteHandle CardViewHearthSprite;
    // Carries the points to the bar.
    engine::TemplateHandle FlyingEffect;
    engine::SpriteHandle MiniIconSprite;
    // Where they arrive; the usual burst without one.
    engine::TemplateHandle EffectPlayer;
    // Over the window that gives out the steps of the bar.
    engine::TemplateHandle RewardsTitle;
};
BOOST_DESCRIBE_STRUCT(EventConfig, (),
                      (Panel, CardViewHearthSprite, FlyingEffect, MiniIconSprite, EffectPlayer, RewardsTitle))

}
