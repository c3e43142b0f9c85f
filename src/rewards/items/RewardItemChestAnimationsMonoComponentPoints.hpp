#pragma once

#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

namespace Rewards {

// Points of a competition, which fly to its button as a stream and at last as the icon itself. The scenario
// of the competition calls Init, InitializeCallbackAttract and PlayResourceIconAnimation before the flight.
class RewardItemChestAnimationsMonoComponentPoints : public RewardItemChestAnimationsMonoComponent {
public:
    void SetText(int count);
    void Init() override;
    // The icon's entrance.
    void PlayResourceIconAnimation();
    engine::Task<> PlayFlyingToPanelEffects(engine::CancellationToken token) override;

protected:
    explicit RewardItemChestAnimationsMonoComponentPoints(float countHeight) : _countHeight(countHeight) {}
    void UpdateTargetPanel() override;
    virtual void PlayLastSound() {}
    virtual void PlaySpawnSound() {}

private:
    void PlayOncePumpButtonEffect();
    void PlayOncePumpIconEffect();

    const float _countHeight; // to which the amount moves
    engine::Ref<engine::ParticleSystem> _finalResourceIconParticle;
    engine::Ref<engine::Transform> _resourceIconScaleRoot;
    engine::Curve _scaleRootCurve;
    int _pumpCounter = 0; // icons that are still to land
    engine::Tween _buttonPumpTween, _iconPumpSeq;

    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentPoints,
                         (RewardItemChestAnimationsMonoComponent), (), (),
                         (_finalResourceIconParticle, _resourceIconScaleRoot, _scaleRootCurve))
};

class RewardItemChestAnimationsMonoComponentHunterLeague final
    : public RewardItemChestAnimationsMonoComponentPoints {
public:
    RewardItemChestAnimationsMonoComponentHunterLeague() : RewardItemChestAnimationsMonoComponentPoints(0) {}

private:
    RewardCounters::Counter FindCounter() const override { return _counters->HunterLeague(); }
    void PlaySpawnSound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentHunterLeague,
                         (RewardItemChestAnimationsMonoComponentPoints), (), (), ())
};

class RewardItemChestAnimationsMonoComponentTournamentPoints final
    : public RewardItemChestAnimationsMonoComponentPoints {
public:
    RewardItemChestAnimationsMonoComponentTournamentPoints()
        : RewardItemChestAnimationsMonoComponentPoints(-70) {}

private:
    RewardCounters::Counter FindCounter() const override { return _counters->Tournament(); }
    void PlaySound() override;
    void PlayLastSound() override;
    void PlaySpawnSound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentTournamentPoints,
                         (RewardItemChestAnimationsMonoComponentPoints), (), (), ())
};

}
