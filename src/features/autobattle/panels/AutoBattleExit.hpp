#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/autobattle/battle/AutoBattleRewardGiver.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::AutoBattle {

// The way into the battle and out of it, behind a cover. It belongs to the run, so it goes on when the mode's
// own scene is gone.
class AutoBattleExit final : public engine::Object {
public:
    // Pays out the bag and leads back to the table. Ends when the player is there; taps and the run's end
    // share one way.
    engine::Task<> Leave();
    // For a battle that is ready to be seen; the player's way out keeps its cover.
    engine::Task<> HideCover();
    // All that the battle may have opened. The cover of a battle that has failed to open goes too.
    void ClosePanels();

private:
    engine::Task<> Go();
    void StopBattle();
    engine::Task<> ShowCover();

    engine::Task<> _leaving;
    engine::Inject<AutoBattleRewardGiver> _rewardGiver;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
