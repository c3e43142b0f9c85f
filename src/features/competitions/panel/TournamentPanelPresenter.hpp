#pragma once

#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/competitions/panel/TournamentPanel.hpp"
#include "features/competitions/panel/TournamentRows.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Competitions {

class TournamentPanelPresenter final : public Ui::PanelPresenter<TournamentPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;

private:
    void InitializeJoinPanel();
    // What the points have reached is received now; the bar shows it, from the beginning on the first time.
    void InitializeInProgressPanel();
    engine::Task<> PlayTrack(std::vector<ProgressStep> steps, engine::CancellationToken token);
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
