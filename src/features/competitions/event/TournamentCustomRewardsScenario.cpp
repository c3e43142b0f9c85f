#include "features/competitions/event/TournamentCustomRewardsScenario.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/competitions/event/TournamentButtonMonoComponent.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;
using GlobalEvents::ContentType;

Task<> TournamentCustomRewardsScenario::Apply(CancellationToken token) {
    const int gain = _runtimeDataService->CurrentGiveScoreCount;
    TournamentSaveData& tournament = _runtimeDataService->TournamentData();
    const bool isFirstTime = tournament.IsFirstTakeScore;
    const bool wasCompleted = ProgressTrack(tournament).IsCompleted();
    ProgressPicture before = ProgressTrack(tournament).Picture(tournament.AllProgressScoreCount - gain);
    std::vector<ProgressStep> steps;
    if (!isFirstTime)
        steps = _tournamentService->ClaimReached();
    else if (!_gameSimulatorService->IsSimulation().Value())
        RestartClock();
    _tournamentService->Save();

    const Ref<Foundation::Actor> button = _runtimeDataService->TournamentButton();
    if (!_gameSimulatorService->IsSimulation().Value() && button) {
        const Ref column(button->Holder().GetInParents<Presentation::IEventButtonsScroll>());
        const AtEnd release([column] {
            if (column)
                column->EnableScroll();
        });
        if (column)
            column->DisableScroll(ContentType::Tournament, token);
        co_await Pause(0.3, token);
        _runtimeDataService->CurrentGiveScoreForFill =
            std::exchange(_runtimeDataService->CurrentGiveScoreCount, 0);
        co_await _pointsFlight->Play(TemplateHandle("rewards/items/FlyingTournamentPoints"), gain, token);
        if (isFirstTime)
            co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::TournamentPanel)
                .Under(token);
        else if (!wasCompleted && button)
            co_await WasCancelled(
                button->ResolveMonoComponent<TournamentButtonProgressMonoComponent>()->UpdateProgressBar(
                    std::move(before), std::move(steps), token));
    }
    _runtimeDataService->CurrentGiveScoreCount = 0;
    _runtimeDataService->CurrentGiveScoreForFill = 0;
    co_await _giveout->Play(TemplateHandle("competitions/RewardsTitle"));
}

void TournamentCustomRewardsScenario::RestartClock() {
    const DateTime now = Foundation::CurrentTime::Now();
    _runtimeDataService->TournamentData().EnterTournamentDate = now;
    _tournamentTimeService->Initialize(now, _run->ContentData().EndDate);
}

}
