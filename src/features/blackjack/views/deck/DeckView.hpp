#pragma once

#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

// The deck that the player taps.
class DeckView final : public Foundation::Actor {};

}
