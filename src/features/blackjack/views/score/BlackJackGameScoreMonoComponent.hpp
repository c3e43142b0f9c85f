#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Features::BlackJack {

// The value of the hand, as the player reads it. It counts up when all cards have been dealt.
class BlackJackGameScoreMonoComponent final : public engine::Component,
                                              public Foundation::ISubjectSpeedHandler {
public:
    engine::Transform& ScoreRoot() const { return _scoreCounterText->GetTransform(); }
    // For a hand that has passed 21.
    engine::Task<> TremblingScore();
    void HideScoreText() { SetTextFade(0, 0.1f); }
    void HideScoreTextSmooth() { SetTextFade(0, 0.25f); }
    void HideScoreTextForce() { SetTextFade(0, 0); }

    float SpeedDivider() const override { return _speedDivider; }
    void SetSpeedDivider(float speedDivider) override { _speedDivider = speedDivider; }
    void OnCreated() override;
    void OnStarted() override;
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    void Show(int score);
    void CountUp(int from, int to);
    // What the hand is worth, told by colour and rays; not before the count has ended.
    void Reveal(int score);
    void SetNumber(int score);
    void SetTextFade(float alpha, float duration);
    void SetAlpha(float alpha);

    engine::Ref<engine::WorldText> _scoreCounterText;
    // Lies behind the text and fades with it.
    engine::Ref<engine::SpriteRenderer> _bubble;
    // For a hand of 21.
    std::vector<engine::Ref<engine::ParticleSystem>> _wonParticles;
    engine::Color _usualColor, _wonColor, _lostColor;
    float _bubbleAlpha = 1;
    float _speedDivider = 1;
    int _shownScore = 0;
    engine::Tween _fadeTween, _count;
    engine::Subscriptions _subscriptions;
    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    BOOST_DESCRIBE_CLASS(BlackJackGameScoreMonoComponent, (), (), (),
                         (_scoreCounterText, _bubble, _wonParticles, _usualColor, _wonColor, _lostColor))
};

}
