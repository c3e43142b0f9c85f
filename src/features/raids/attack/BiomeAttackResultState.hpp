#pragma once

#include "features/player/IPlayerService.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"

namespace Features::Raids {

// Pays the attack, then shows what it has brought.
class BiomeAttackResultState final : public RaidState, public IRaidResultStep {
public:
    // What an attack brings as the table has decided it, before the bet.
    static std::int64_t CoinsOf(engine::Scope& table);
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> Settle(std::int64_t payout);
    engine::Task<> ShowResult(bool isShield, std::int64_t won, std::int64_t payout,
                              engine::CancellationToken token);

    engine::Inject<Raid> _raid;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
