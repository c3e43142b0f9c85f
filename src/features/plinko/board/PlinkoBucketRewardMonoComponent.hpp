#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/IPlinkoReward.hpp"
#include "features/plinko/rules/PlinkoRound.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// Tells at first sight how much a bucket gives.
struct PlinkoBucketLook {
    engine::SpriteHandle Body;
    float BodyScale = 1;
    engine::Color Outline; // of the amount
    float AmountScale = 1;
};
BOOST_DESCRIBE_STRUCT(PlinkoBucketLook, (), (Body, BodyScale, Outline, AmountScale))

enum class PlinkoBucketRank { Usual, Better, Best };

// A bucket at the foot of the board, with the tickets that a ball gets in it.
class PlinkoBucketRewardMonoComponent final : public engine::Component, public IPlinkoReward {
public:
    // The ball that falls into it now was worth so much.
    engine::Event<int> Given;

    // Its place from the left, and what it is worth beside the others. The best one is lit.
    void Initialize(int index, PlinkoBucketRank rank);
    bool IsMaxReward() const { return _rank == PlinkoBucketRank::Best; }
    void Give() override;
    void PlayCelebrationEffect() { _celebrationParticle->Play(); }

    void OnStarted() override;

private:
    void UpdateViewReward();
    engine::Task<> UpdateViewWithAsyncReward();
    // The bucket swells, and its ticket hops.
    void PlayPump(float scale, double pause);

    int _index = 0;
    PlinkoBucketRank _rank{};
    std::vector<PlinkoBucketLook> _looks; // by their ranks
    engine::Ref<engine::Transform> _targetView;
    engine::Ref<engine::SpriteRenderer> _body;
    engine::Ref<engine::Transform> _rewardImageRoot;
    engine::Ref<engine::WorldText> _amountReward;
    engine::Ref<engine::SceneObject> _maxRewardLight;
    engine::Ref<engine::ParticleSystem> _defaultFinishParticle;
    engine::Ref<engine::ParticleSystem> _bonusFinishParticle;
    engine::Ref<engine::ParticleSystem> _celebrationParticle;
    engine::Ref<engine::ParticleSystem> _rewardChangedParticle;
    engine::Tween _targetViewSeq;
    float _rewardImageLocalY = 0;
    int _shown = 0;
    engine::Subscriptions _subscriptions;
    engine::Inject<PlinkoRound> _round;
    engine::Inject<PlinkoMultiplyBallsService> _multiplyBallsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoBucketRewardMonoComponent, (), (), (),
                         (_looks, _targetView, _body, _rewardImageRoot, _amountReward, _maxRewardLight,
                          _defaultFinishParticle, _bonusFinishParticle, _celebrationParticle,
                          _rewardChangedParticle))
};

}
