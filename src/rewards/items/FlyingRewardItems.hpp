#pragma once

#include "engine/ui/CanvasGroup.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

namespace Rewards {

// One small class for each kind of reward that leaves a reveal for its counter.

class RewardItemChestAnimationsMonoComponentMoney final : public RewardItemChestAnimationsMonoComponent {
    RewardCounters::Counter FindCounter() const override { return _counters->Money(); }
    void PlaySound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentMoney,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

class RewardItemChestAnimationsMonoComponentEnergy final : public RewardItemChestAnimationsMonoComponent {
public:
    RewardItemChestAnimationsMonoComponentEnergy() { _sparkleSeconds = 0.5f; }

private:
    RewardCounters::Counter FindCounter() const override { return _counters->Energy(); }
    void PlaySound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentEnergy,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

// The currency of the running event, to that event's button.
class RewardItemChestAnimationsMonoComponentEvent final : public RewardItemChestAnimationsMonoComponent {
    RewardCounters::Counter FindCounter() const override { return _counters->EventCurrency(); }
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentEvent,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

// Has no counter: it makes room for the chest that opens next.
class RewardItemChestAnimationsMonoComponentChest final : public engine::Component,
                                                          public IPlayFlyingToPanelEffects {
public:
    void Init() override;
    engine::Task<> PlayFlyingToPanelEffects(engine::CancellationToken token) override;

private:
    engine::Ref<engine::CanvasGroup> _canvasGroup;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentChest, (), (), (), (_canvasGroup))
};

}
