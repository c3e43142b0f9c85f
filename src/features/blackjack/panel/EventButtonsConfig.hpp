#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <map>

namespace Features::BlackJack {

struct EventButtonLook {
    engine::SpriteHandle Picture;
    engine::TemplateHandle Template;
};
BOOST_DESCRIBE_STRUCT(EventButtonLook, (), (Picture, Template))

// How the button of each kind of timed content looks when the content names nothing else.
struct EventButtonsConfig {
    static constexpr const char* FileName = "blackjack/views/EventButtons";

    std::map<GlobalEvents::ContentType, EventButtonLook> Looks;
};
BOOST_DESCRIBE_STRUCT(EventButtonsConfig, (), (Looks))

}
