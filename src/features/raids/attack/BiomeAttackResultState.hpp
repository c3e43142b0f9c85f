#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"

namespace Features::Raids {

// Pays the attack, then shows what it has brought.
class BiomeAttackResultState final : public RaidState, public IRaidResultStep {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> Settle(std::int64_t payout);
    engine::Task<> ShowResult(bool isShield, std::int64_t won, std::int64_t payout,
                              engine::CancellationToken token);

    engine::Inject<Raid> _raid;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _cards;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
