#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::AutoBattle {

// What comes next for a player whose turn is over: a won level first, and a lesson for who doesn't know the
// battle.
class AutoBattleResolveWaitForSpinState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<AutoBattleTurnService> _turnService;
};

}
