#include "features/competitions/event/TournamentCustomRewardsScenario.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/competitions/event/TournamentButtonProgressMonoComponent.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;
using GlobalEvents::ContentType;

Task<> TournamentCustomRewardsScenario::Apply(CancellationToken token) {
    const int points = std::exchange(_runtimeDataService->CurrentGiveScoreCount, 0);
    const bool isFirstTime = _runtimeDataService->TournamentData().IsFirstTakeScore;
    const bool isSimulation = _gameSimulatorService->IsSimulation(); // which never joins
    if (isFirstTime && !isSimulation)
        Join();
    if (isSimulation || !_runtimeDataService->TournamentButton())
        Claim();
    else if (isFirstTime || IsTableTaken())
        co_await Show(points, token, _haste->Allow());
    else {
        ShowAtFreeTable(points);
        co_return;
    }
    token.ThrowIfCancelled();
    co_await _giveout->Play(TournamentVisualConfig::Of(_run->ContentData().Context)->RewardsTitle);
}

Task<> TournamentCustomRewardsScenario::ShowAtFreeTable(int points) {
    const CancellationToken run = _run->ContentAliveToken();
    const auto seen =
        CancellationSource::Linked({run, _runtimeDataService->TournamentButton()->DestroyToken()});
    co_await Foundation::Tolerate<Log::Tournament>("A gain is not shown:", Show(points, seen.Token()), run);
    constexpr bool areKnown = false;
    co_await _giveout->PlaySoon(TournamentVisualConfig::Of(_run->ContentData().Context)->RewardsTitle,
                                areKnown);
}

Task<> TournamentCustomRewardsScenario::Show(int points, CancellationToken token,
                                             std::shared_ptr<void> haste) {
    Task<std::shared_ptr<void>> still;
    if (auto* column = _runtimeDataService->TournamentButton()
                           ->Holder()
                           .GetInParents<Presentation::IEventButtonsScroll>())
        still = column->DisableScroll(ContentType::Tournament, token);
    co_await WasCancelled(Fly(points, token));
    haste = nullptr;
    _run->ContentAliveToken().ThrowIfCancelled();
    co_await ShowProgress(points, token);
}

Task<> TournamentCustomRewardsScenario::Fly(int points, CancellationToken token) {
    co_await Pause(0.3, token);
    co_await _pointsFlight->Play(TournamentVisualConfig::Of(_run->ContentData().Context)->FlyingPoints,
                                 points, token);
}

// Rewards are claimed only now: the table would give them out before the bar has reached them. A player who
// has left it meanwhile gets them too.
Task<> TournamentCustomRewardsScenario::ShowProgress(int points, CancellationToken token) {
    TournamentSaveData& tournament = _runtimeDataService->TournamentData();
    if (tournament.IsFirstTakeScore) {
        token.ThrowIfCancelled();
        _runtimeDataService->CurrentGiveScoreForFill = points;
        const AtEnd shown([data = Ref(*_runtimeDataService)] { data->CurrentGiveScoreForFill = 0; });
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::TournamentPanel)
            .Under(token);
        co_return;
    }
    ProgressPicture before = ProgressTrack(tournament).Picture(tournament.AllProgressScoreCount - points);
    std::vector<ProgressStep> steps = Claim();
    const Ref<Foundation::Actor> button = _runtimeDataService->TournamentButton();
    if (!steps.empty() && button && !token.IsCancelled())
        co_await WasCancelled(
            button->ResolveMonoComponent<TournamentButtonProgressMonoComponent>()->UpdateProgressBar(
                std::move(before), std::move(steps), token));
}

// Nothing before the window has shown the first gain.
std::vector<ProgressStep> TournamentCustomRewardsScenario::Claim() {
    TournamentSaveData& tournament = _runtimeDataService->TournamentData();
    if (tournament.IsFirstTakeScore || ProgressTrack(tournament).IsCompleted())
        return {};
    std::vector<ProgressStep> steps = _tournamentService->ClaimReached();
    if (std::ranges::any_of(steps, [](const ProgressStep& step) { return step.Claimed.has_value(); }))
        _tournamentService->Save();
    return steps;
}

bool TournamentCustomRewardsScenario::IsTableTaken() const {
    using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
    const auto& table = *_gameModesService->BlackJack();
    const bool isPrizeAwaited = _wallet->Energy.Balance == 0 &&
                                ProgressTrack(_runtimeDataService->TournamentData()).IsRewardReached();
    return isPrizeAwaited ||
           table.ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario)->AnyCanBePlayed() ||
           _giveoutRewardsService->RewardsExist() ||
           table.Resolve<BlackJack::IAutoRollService>()->AutoRollEnabled().Value();
}

void TournamentCustomRewardsScenario::Join() {
    const DateTime now = Foundation::CurrentTime::Now();
    _runtimeDataService->TournamentData().EnterTournamentDate = now;
    _tournamentTimeService->Initialize(now);
    _tournamentService->Save();
}

}
