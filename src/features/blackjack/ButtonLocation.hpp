#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::BlackJack {

// Where timed content has its button on the blackjack screen: events and boosters on the right, offers on the
// left with the album below
// them, and beside the deck the modes that folded hands pay for.
enum class ButtonLocation { None = 0, RightDynamicPanel = 1, LeftDynamicPanel = 2, Fold = 3, Album = 4 };
BOOST_DESCRIBE_ENUM(ButtonLocation, None, RightDynamicPanel, LeftDynamicPanel, Fold, Album)

}
