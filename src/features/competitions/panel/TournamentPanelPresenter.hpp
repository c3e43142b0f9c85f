#pragma once

#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/competitions/panel/TournamentPanel.hpp"
#include "features/competitions/panel/TournamentRows.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::Competitions {

class TournamentPanelPresenter final : public Ui::PanelPresenter<TournamentPanel>,
                                       public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    // What was won is given out as soon as the player leaves, and covers the panel.
    engine::Task<> Play(engine::CancellationToken token) override;
    // If somebody else has closed it, that waits until the table is quiet.
    engine::Task<> OnClosed() override;

private:
    engine::TemplateHandle RewardsTitle() const;
    void InitializeJoinPanel();
    // What the points have reached is received now; the bar shows it, from the beginning on the first time.
    // Then it is also given out before the player sees his place.
    void InitializeInProgressPanel();
    engine::Task<> PlayTrack(std::vector<ProgressStep> steps, bool isFirstTime,
                             engine::CancellationToken token);
    std::vector<TournamentRow> Rows() const;

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentService> _tournamentService;
    engine::Inject<TournamentTimeService> _tournamentTimeService;
    engine::Inject<TournamentRows> _rows;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<CompetitionGiveout> _giveout;
};

}
