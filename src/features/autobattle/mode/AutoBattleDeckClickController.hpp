#pragma once

#include "features/autobattle/battle/AutoBattleTurnService.hpp"
#include "features/blackjack/input/DeckClicks.hpp"

namespace Features::AutoBattle {

// The battle's deck, which can be held as long as a turn can follow.
class AutoBattleDeckClickController final : public BlackJack::DeckClicks {
    bool CanBeHeld() const override { return _turnService->CanAttack(); }

    engine::Inject<AutoBattleTurnService> _turnService;
};

}
