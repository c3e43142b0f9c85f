#pragma once

#include "features/autobattle/board/AutoBattleBoard.hpp"
#include "features/autobattle/panels/AutoBattleFightPanel.hpp"
#include "features/autobattle/panels/AutoBattleFightPanelPresenter.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::AutoBattle {

// The base of the battle's steps. Each starts the next one; those on the way in also wait for it, so that a
// failure of any of them leads back to the table.
class AutoBattleState : public Foundation::State {
protected:
    AutoBattleFightPanelPresenter& FightPanel() const {
        return _panelService->GetPanelPresenter<AutoBattleFightPanelPresenter>(
            Global::PanelName::AutoBattleFightPanel);
    }

    engine::Inject<AutoBattleBoard> _board;
    engine::Inject<AutoBattleEffects> _effects;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
