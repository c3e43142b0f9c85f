#pragma once

#include "features/blackjack/states/BlackJackDoubleShieldsState.hpp"

namespace Features::BlackJack {

// The player's first ones.
class BlackJackDoubleShieldsTutorialState final : public BlackJackDoubleShieldsState {};

}
