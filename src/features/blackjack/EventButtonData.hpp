#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/time/DateTime.hpp"
#include "features/blackjack/ButtonLocation.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <functional>
#include <optional>

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// What a piece of timed content tells of its button. Its kind and its end are enough.
struct EventButtonData {
    // Decides the button's place among the others.
    GlobalEvents::ContentType ContentType{};
    ButtonLocation Location = ButtonLocation::RightDynamicPanel;
    // On the server's clock; a button without an end has no countdown.
    std::optional<engine::DateTime> EndDate;
    // The template's own when none is named.
    engine::SpriteHandle Picture;
    // The feature's own, on the base of "table/EventButton", "table/BoosterButton", "table/OfferButton",
    // "table/FoldButton" or "table/ModeButton".
    engine::TemplateHandle Template;
    // Such as to open the feature's panel. A tap during a hand doesn't arrive; it ends auto-roll.
    std::function<void()> Tapped;
    // Each time a new object was made: the screen makes its buttons anew whenever it opens.
    std::function<void(Foundation::Actor&)> Spawned;
    // Where the button's own components find their services; the screen's scope without one.
    engine::Scope* Container = nullptr;
};

}
