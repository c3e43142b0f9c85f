#include "features/competitions/panel/TournamentPanelPresenter.hpp"

#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

#include <algorithm>

namespace Features::Competitions {

using namespace engine;
using Foundation::TextToLettersConverter;

Task<> TournamentPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    const bool hasJoined = _runtimeDataService->HasJoined();
    Panel()->JoinPanel->SetActive(!hasJoined);
    Panel()->InProgressPanel->SetActive(hasJoined);
    if (hasJoined)
        InitializeInProgressPanel();
    else
        InitializeJoinPanel();
    const bool isFirstTime =
        std::exchange(_runtimeDataService->TournamentData().NeedToShowWindowFirstTime, false);
    Panel()->Info->Initialize(_tournamentService->Type());
    Panel()->Info->ActivatePanel(isFirstTime && _runtimeDataService->CurrentGiveScoreForFill == 0);
    return {};
}

void TournamentPanelPresenter::InitializeJoinPanel() {
    const auto needed = _runtimeDataService->TournamentData().ScoreNeedToStart;
    const auto score = _runtimeDataService->TournamentPlayerData().Score;
    Panel()->GetScoreText->SetText("GET " + TextToLettersConverter::FormatValue(needed));
    Panel()->CurrentPlayerScoreText->SetText(TextToLettersConverter::FormatProgress(score, needed));
    Ui::FillBarHorizontal bar(Panel()->JoinBar);
    bar.Initialize();
    bar.SetBarSizeFromNormalized(float(score) / float(std::max(needed, 1)), 0);
}

void TournamentPanelPresenter::InitializeInProgressPanel() {
    TournamentSaveData& run = _runtimeDataService->TournamentData();
    const bool isFirstTime = std::exchange(run.IsFirstTakeScore, false);
    Panel()->Track->Show(isFirstTime ? ProgressTrack(run).Picture(0) : ProgressTrack(run).Picture());
    PlayTrack(_tournamentService->ClaimReached(), isFirstTime, Panel()->DestroyToken());
    _tournamentService->Save();
    Panel()->Board->Show(Rows());
    _subscriptions +=
        _tournamentService->PlayersWasSorted().Subscribe([this] { Panel()->Board->Update(Rows()); });
}

Task<> TournamentPanelPresenter::PlayTrack(std::vector<ProgressStep> steps, bool isFirstTime,
                                           CancellationToken token) {
    const Ref panel = Panel();
    const auto animations = panel->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>();
    co_await Until([animations] { return animations->IsShown(); }, token);
    co_await panel->Track->Play(std::move(steps), token);
    if (isFirstTime)
        co_await _giveout->Interrupt(panel, RewardsTitle());
}

std::vector<TournamentRow> TournamentPanelPresenter::Rows() const {
    return _rows->Of(_runtimeDataService->TournamentData(), _tournamentTimeService->GetProgress());
}

TemplateHandle TournamentPanelPresenter::RewardsTitle() const {
    return TournamentVisualConfig::Of(_run->ContentData().Context)->RewardsTitle;
}

Task<> TournamentPanelPresenter::Play(CancellationToken) {
    return _giveout->TakeOver(Panel(), RewardsTitle());
}

Task<> TournamentPanelPresenter::OnClosed() {
    if (_runtimeDataService->HasTournament())
        _tournamentService->Save();
    _giveout->PlaySoon(RewardsTitle());
    return PanelPresenter::OnClosed();
}

}
