#include "features/competitions/event/TournamentButtonMonoComponent.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Competitions {

using namespace engine;

namespace {

constexpr float hiddenPlace = 54, openPlace = -254; // beside the button
constexpr Vector3 hiddenScale{0.7f, 1, 1};

}

void TournamentButtonMonoComponent::OnStarted() {
    _runtimeDataService->TournamentButton() = Get<Foundation::Actor>();
    _subscriptions += _tournamentService->PlayersWasSorted().Subscribe([this] { UpdateInfoOnButton(); });
    UpdateInfoOnButton();
}

void TournamentButtonMonoComponent::UpdateInfoOnButton() {
    _playerNumberText->SetText(std::to_string(_runtimeDataService->TournamentPlayerData().Number));
    _playerNumberText->Holder().SetActive(_runtimeDataService->HasJoined());
}

Task<> TournamentButtonProgressMonoComponent::UpdateProgressBar(ProgressPicture before,
                                                                std::vector<ProgressStep> steps,
                                                                CancellationToken token) {
    const auto screen = _panelService->GetOpenedPanel<BlackJack::IBlackJackGamePanel>();
    if (!screen)
        co_return;
    const Ref bar(_progressBar.Instantiate(screen->HideButtonsCanvasGroup().Holder()));
    const AtEnd remove([bar] {
        if (bar)
            bar->Destroy();
    });
    bar->SetSiblingIndex(0); // behind the buttons
    bar->GetTransform().SetPosition(GetTransform().Position());
    auto& track = *bar->GetInChildren<TournamentTrackView>();
    auto& animation = *bar->Get<TournamentProgressBarAnimationMonoComponent>();
    track.Show(before);
    co_await animation.PlayOpenAnimation(token);
    co_await track.Play(std::move(steps), token);
    co_await Pause(0.3, token);
    co_await animation.PlayCloseAnimation(token);
}

void TournamentProgressBarAnimationMonoComponent::OnCreated() {
    _progressBarCanvasGroup->Alpha = 0;
    _progressBarAnimationRoot->SetAnchoredPosition({hiddenPlace, 0});
    _progressBarAnimationRoot->SetLocalScale(hiddenScale);
}

Task<> TournamentProgressBarAnimationMonoComponent::PlayOpenAnimation(CancellationToken token) {
    _progressBarMoveSeq.Kill();
    _progressBarMoveSeq = Sequence();
    _progressBarMoveSeq
        .Append(MoveAnchoredXTo(*_progressBarAnimationRoot, openPlace, 0.3).SetEase(Ease::OutBack))
        .Join(FadeTo(*_progressBarCanvasGroup, 1, 0.1).SetEase(Ease::OutSine))
        .Join(ScaleTo(*_progressBarAnimationRoot, 1, 0.1))
        .AppendInterval(0.1)
        .LinkTo(Holder());
    co_await _progressBarMoveSeq.Wait(std::move(token));
}

Task<> TournamentProgressBarAnimationMonoComponent::PlayCloseAnimation(CancellationToken token) {
    _progressBarMoveSeq.Kill();
    _progressBarMoveSeq = Sequence();
    _progressBarMoveSeq.AppendInterval(0.2)
        .Append(MoveAnchoredXTo(*_progressBarAnimationRoot, hiddenPlace, 0.15).SetEase(Ease::OutSine))
        .Join(FadeTo(*_progressBarCanvasGroup, 0, 0.12).SetEase(Ease::InSine))
        .Join(ScaleTo(*_progressBarAnimationRoot, hiddenScale, 0.1))
        .LinkTo(Holder());
    co_await _progressBarMoveSeq.Wait(std::move(token));
}

}
