#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/competitions/panel/PointsFlight.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "ui/components/Haste.hpp"

namespace Features::Competitions {

// Shows at the table what a raid or a hunt has brought: the points fly to the button, and the bar runs. The
// points are saved already; a reward that the end of the game cuts off is claimed at the next start.
class TournamentCustomRewardsScenario final : public engine::Object,
                                              public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _runtimeDataService->CurrentGiveScoreCount > 0; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    // The player goes on meanwhile; rewards that were reached come when the table is quiet.
    engine::Task<> ShowAtFreeTable(int points);
    // Taps hurry the points where the table waits for them.
    engine::Task<> Show(int points, engine::CancellationToken token, std::shared_ptr<void> haste = nullptr);
    engine::Task<> Fly(int points, engine::CancellationToken token);
    engine::Task<> ShowProgress(int points, engine::CancellationToken token);
    std::vector<ProgressStep> Claim();
    // By what comes next, whose window would lie over the stars, by auto-roll, which a later window would
    // end, or by a prize for who has no energy: it may bring some, before he is offered any.
    bool IsTableTaken() const;
    void Join();

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentService> _tournamentService;
    engine::Inject<TournamentTimeService> _tournamentTimeService;
    engine::Inject<PointsFlight> _pointsFlight;
    engine::Inject<CompetitionGiveout> _giveout;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Ui::Haste> _haste;
};

}
