#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/IPlinkoReward.hpp"
#include "features/plinko/rules/PlinkoRound.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// A bucket at the foot of the board, with the tickets that a ball gets in it.
class PlinkoBucketRewardMonoComponent final : public engine::Component, public IPlinkoReward {
public:
    // The ball that falls into it now was worth so much.
    engine::Event<int> Given;

    void Give() override;
    // The best one is lit.
    void ActivateMaxRewardLight(bool state) { _maxRewardLight->SetActive(state); }
    bool IsMaxReward() const { return _maxRewardLight->IsActiveItself(); }
    void PlayCelebrationEffect() { _celebrationParticle->Play(); }

    void OnStarted() override;

private:
    void UpdateViewReward();
    engine::Task<> UpdateViewWithAsyncReward();
    void PlayPump(float scale, double pause);

    int _index = 0; // from the left
    engine::Ref<engine::Transform> _targetView;
    engine::Ref<engine::WorldText> _amountReward;
    engine::Ref<engine::SceneObject> _maxRewardLight;
    engine::Ref<engine::ParticleSystem> _finishParticle;
    engine::Ref<engine::ParticleSystem> _celebrationParticle;
    engine::Tween _targetViewSeq;
    int _shown = 0;
    engine::Subscriptions _subscriptions;
    engine::Inject<PlinkoRound> _round;
    engine::Inject<PlinkoMultiplyBallsService> _multiplyBallsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoBucketRewardMonoComponent, (), (), (),
                         (_index, _targetView, _amountReward, _maxRewardLight, _finishParticle,
                          _celebrationParticle))
};

}
