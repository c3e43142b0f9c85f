#pragma once

#include "features/autobattle/mode/AutoBattleBetButton.hpp"
#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::AutoBattle {

// The player's side: his deck, the time that is left, and all that lies over the board.
class AutoBattlePlayerPrepareState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<BlackJack::IDeckClickController> _deckClickController;
    engine::Inject<AutoBattleBetButton> _betButton;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
};

}
