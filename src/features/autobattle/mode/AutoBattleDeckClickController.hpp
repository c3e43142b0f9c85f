#pragma once

#include "engine/ui/LastTap.hpp"
#include "features/autobattle/board/AutoBattleBoard.hpp"
#include "features/blackjack/input/DeckClicks.hpp"

namespace Features::AutoBattle {

// The battle's deck, which can be held as long as a turn can follow. A tap that comes when the player has
// seen what the last turn has brought begins the next one as soon as that is over.
class AutoBattleDeckClickController final : public BlackJack::DeckClicks {
    engine::Task<> OnTapTooEarly() override {
        if (_board->IsTurnSeen() &&
            co_await engine::LastTap::Current().Wait([this] { return IsCanBePressed(); }))
            SingleClick().Raise();
    }
    bool CanBeHeld() const override { return _turnService->CanAttack(); }

    engine::Inject<AutoBattleBoard> _board;
    engine::Inject<AutoBattleTurnService> _turnService;
};

}
