#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/IPlinkoBonusReward.hpp"
#include "features/plinko/rules/PlinkoRound.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// The large bumper in the middle, with its charge as an arc and a pointer.
class PlinkoElevatorBonusMonoComponent final : public engine::Component, public IPlinkoBonusReward {
public:
    int SetProgress() override;
    float GetCollisionPower() const override;
    bool IsActive() const override { return _round->IsElevatorRunning(); }

    // When the ball has landed: a bonus is over, and the arc fills again.
    void ResetAnimation();

    void OnStarted() override;

private:
    void Show(float charge);
    void MoveTo(float charge, double seconds);
    void PlayBonus();
    // Of the value and the pointer, at a hit.
    void Tremble();

    engine::Ref<engine::SpriteRenderer> _progress;
    engine::Ref<engine::Transform> _arrow, _arrowTip;
    engine::Ref<engine::Transform> _bonusValueRoot;
    engine::Ref<engine::SpriteRenderer> _shine;
    engine::Ref<engine::ParticleSystem> _bonusActivateParticle;
    float _shown = 0;
    engine::Tween _progressTween, _valueTween, _arrowTween;
    engine::Inject<PlinkoRound> _round;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Config<PlinkoConfig> _config;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoElevatorBonusMonoComponent, (), (), (),
                         (_progress, _arrow, _arrowTip, _bonusValueRoot, _shine, _bonusActivateParticle))
};

}
