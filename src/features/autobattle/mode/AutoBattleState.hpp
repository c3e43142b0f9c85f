#pragma once

#include "features/autobattle/board/AutoBattleBoard.hpp"
#include "features/autobattle/panels/AutoBattleFightPanel.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::AutoBattle {

// The base of the battle's steps. Each starts the next one and doesn't wait for it.
class AutoBattleState : public Foundation::State {
protected:
    // Unless the player has left meanwhile.
    template <class Next>
    void EnterNext(const engine::CancellationToken& token) {
        if (!token.IsCancelled())
            StateMachine().EnterState<Next>();
    }
    AutoBattleFightPanelPresenter& FightPanel() const {
        return _panelService->GetPanelPresenter<AutoBattleFightPanelPresenter>(
            Global::PanelName::AutoBattleFightPanel);
    }

    engine::Inject<AutoBattleBoard> _board;
    engine::Inject<Ui::IPanelService> _panelService;
};

// A step that shows what is decided already. When the show fails, the board is set up as it is stored, and
// the battle goes on.
class AutoBattleShowState : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) final;

protected:
    virtual engine::Task<> Play(engine::CancellationToken token) = 0;
};

}
