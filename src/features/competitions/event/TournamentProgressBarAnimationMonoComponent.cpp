#include "features/competitions/event/TournamentProgressBarAnimationMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Competitions {

using namespace engine;

namespace {

constexpr float hiddenPlace = 54, openPlace = -254; // beside the button
constexpr Vector3 hiddenScale{0.7f, 1, 1};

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
