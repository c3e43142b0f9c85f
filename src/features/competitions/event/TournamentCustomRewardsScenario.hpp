#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/competitions/panel/PointsFlight.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Features::Competitions {

// Shows at the table what a raid or a hunt has brought: the points fly to the button, and the bar runs. All
// of it is settled before anything moves.
class TournamentCustomRewardsScenario final : public engine::Object,
                                              public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _runtimeDataService->CurrentGiveScoreCount > 0; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    struct Gain {
        int Points = 0;
        bool IsFirstTime = false; // the window shows it then
        // The way of the bar, unless all rewards had been received.
        ProgressPicture Before;
        std::vector<ProgressStep> Steps;
    };
    Gain Settle();
    engine::Task<> Show(Gain gain, engine::CancellationToken token);
    engine::Task<> ShowProgress(Gain gain, engine::CancellationToken token);
    // The rivals begin with the player, however late he comes.
    void Join();

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentService> _tournamentService;
    engine::Inject<TournamentTimeService> _tournamentTimeService;
    engine::Inject<PointsFlight> _pointsFlight;
    engine::Inject<CompetitionGiveout> _giveout;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
};

}
