/*
 * Shows the hand's score in a bubble and follows the score counter's balance. Each new value fades
 * the text in or out, counts the number up and, when the count ends, reveals by colour and
 * particles how the score stands. In a simulation the number is set at once, without count or
 * reveal. Durations are divided by the speed divider, so a higher one plays faster.
 */
#include "features/blackjack/views/score/BlackJackGameScoreMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackGameScoreMonoComponent::OnCreated() {
    // Read before SetAlpha(0) below, which would otherwise leave 0 as the bubble's base.
    _bubbleAlpha = _bubble->Alpha();
    SetAlpha(0);
    _gameSpeedProxy->Register(*this);
}

void BlackJackGameScoreMonoComponent::OnStarted() {
    _subscriptions += _scoreCounter->Balance().OnValueChanged([this](const int& score) { Show(score); });
    // Shows the present value too, since the subscription reports changes only.
    Show(_scoreCounter->Balance().Value());
}

void BlackJackGameScoreMonoComponent::Show(int score) {
    SetTextFade(score == 0 ? 0.0f : 1.0f, 0.1f);
    // Stored even for 0, so the first score of the next hand counts up from 0.
    const int before = std::exchange(_shownScore, score);
    // At 0 the old number stays in the text while it fades out.
    if (score == 0 || score == before)
        return;
    // Clears the colour of the last reveal, as the new score isn't judged until its count ends.
    _scoreCounterText->SetColor(_usualColor);
    if (_gameSimulatorService->IsSimulation())
        return SetNumber(score);
    CountUp(before, score);
    Ui::TweenExtensions::DoPumpWithReset(GetTransform(), 1.25f, 0.22f / _speedDivider);
}

void BlackJackGameScoreMonoComponent::CountUp(int from, int to) {
    // A count still running is dropped, so two never write the text at once.
    _count.Kill();
    _count =
        Change<float>([from] { return float(from); }, [this](const float& score) { SetNumber(int(score)); },
                      float(to), 0.2 / _speedDivider)
            .SetEase(Ease::OutQuad)
            .LinkTo(Holder())
            .OnComplete([this, to] { Reveal(to); });
}

void BlackJackGameScoreMonoComponent::Reveal(int score) {
    // A score over the maximum looks lost; one at or below it looks won only if it earns a reward,
    // and otherwise keeps the usual colour.
    if (score > ResultCalculator::MaxResult)
        _scoreCounterText->SetColor(_lostColor);
    else if (_rewardsService->GetScoreReward(score))
        _scoreCounterText->SetColor(_wonColor);
    if (score == ResultCalculator::MaxResult)
        for (const auto& particles : _wonParticles)
            particles->Play();
}

void BlackJackGameScoreMonoComponent::SetTextFade(float alpha, float duration) {
    _fadeTween.Kill();
    // Starts from the present alpha, so a fade cut short goes on without a jump.
    _fadeTween =
        Change<float>([this] { return _scoreCounterText->Alpha(); },
                      [this](const float& value) { SetAlpha(value); }, alpha, duration / _speedDivider)
            .SetId("ScoreCounterText")
            .LinkTo(Holder());
    if (duration == 0)
        _fadeTween.Kill(Killing::Complete);
}

void BlackJackGameScoreMonoComponent::SetNumber(int score) {
    _scoreCounterText->SetText(std::to_string(score));
}

void BlackJackGameScoreMonoComponent::SetAlpha(float alpha) {
    _scoreCounterText->SetAlpha(alpha);
    // Scaled by the bubble's own alpha: a base of 0.8 at half fade gives 0.4.
    _bubble->SetAlpha(_bubbleAlpha * alpha);
}

Task<> BlackJackGameScoreMonoComponent::TremblingScore() {
    if (_gameSimulatorService->IsSimulation())
        co_return;
    co_await Ui::TweenExtensions::DoShakeAsync(ScoreRoot(), DestroyToken(), 0.2f, 0.08f, 20);
}

}
