#pragma once

#include "features/blackjack/input/DeckClicks.hpp"

namespace Features::AutoBattle {

// The battle's deck, which can always be held.
class AutoBattleDeckClickController final : public BlackJack::DeckClicks {};

}
