#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/gates/GatesRobberyGameSceneComponentsProvider.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"

namespace Features::Raids {

// Pays the robbery, then shows what it has brought.
class GatesRobberyCompleteState final : public RaidState, public IRaidResultStep {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    // Nothing of this waits for the player.
    engine::Task<> Settle(std::int64_t payout);
    engine::Task<> ShowResult(FakePlayer victim, std::int64_t payout, engine::CancellationToken token);

    engine::Inject<Boot::ISceneService<GatesRobberyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<GatesRobberyDataService> _dataService;
    engine::Inject<Raid> _raid;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
