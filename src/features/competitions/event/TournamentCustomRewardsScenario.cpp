#include "features/competitions/event/TournamentCustomRewardsScenario.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/competitions/event/TournamentButtonProgressMonoComponent.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;
using GlobalEvents::ContentType;

Task<> TournamentCustomRewardsScenario::Apply(CancellationToken token) {
    Gain gain = Settle();
    if (!_gameSimulatorService->IsSimulation()) { // which never joins, so that nothing of it is shown
        if (gain.IsFirstTime)
            Join();
        if (_runtimeDataService->TournamentButton())
            co_await Show(std::move(gain), token);
    }
    _runtimeDataService->CurrentGiveScoreCount = 0;
    _runtimeDataService->CurrentGiveScoreForFill = 0;
    co_await _giveout->Play(TournamentVisualConfig::Of(_run->ContentData().Context)->RewardsTitle);
}

// The points themselves are saved already.
TournamentCustomRewardsScenario::Gain TournamentCustomRewardsScenario::Settle() {
    TournamentSaveData& tournament = _runtimeDataService->TournamentData();
    const ProgressTrack track(tournament);
    Gain gain{.Points = _runtimeDataService->CurrentGiveScoreCount,
              .IsFirstTime = tournament.IsFirstTakeScore};
    gain.Before = track.Picture(tournament.AllProgressScoreCount - gain.Points);
    if (!gain.IsFirstTime && !track.IsCompleted()) {
        gain.Steps = _tournamentService->ClaimReached();
        if (std::ranges::any_of(gain.Steps,
                                [](const ProgressStep& step) { return step.Claimed.has_value(); }))
            _tournamentService->Save();
    }
    return gain;
}

Task<> TournamentCustomRewardsScenario::Show(Gain gain, CancellationToken token) {
    const Ref column(
        _runtimeDataService->TournamentButton()->Holder().GetInParents<Presentation::IEventButtonsScroll>());
    const AtEnd release([column] {
        if (column)
            column->EnableScroll();
    });
    if (column)
        column->DisableScroll(ContentType::Tournament, token);
    co_await Pause(0.3, token);
    _runtimeDataService->CurrentGiveScoreForFill =
        std::exchange(_runtimeDataService->CurrentGiveScoreCount, 0);
    co_await _pointsFlight->Play(TournamentVisualConfig::Of(_run->ContentData().Context)->FlyingPoints,
                                 gain.Points, token);
    co_await ShowProgress(std::move(gain), token);
}

Task<> TournamentCustomRewardsScenario::ShowProgress(Gain gain, CancellationToken token) {
    const Ref<Foundation::Actor> button = _runtimeDataService->TournamentButton();
    if (gain.IsFirstTime)
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::TournamentPanel)
            .Under(token);
    else if (!gain.Steps.empty() && button)
        co_await WasCancelled(
            button->ResolveMonoComponent<TournamentButtonProgressMonoComponent>()->UpdateProgressBar(
                std::move(gain.Before), std::move(gain.Steps), token));
}

void TournamentCustomRewardsScenario::Join() {
    const DateTime now = Foundation::CurrentTime::Now();
    _runtimeDataService->TournamentData().EnterTournamentDate = now;
    _tournamentTimeService->Initialize(now, _run->ContentData().EndDate);
    _tournamentService->Save();
}

}
