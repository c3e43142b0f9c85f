#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "rewards/items/IPlayFlyingToPanelEffects.hpp"

namespace Rewards {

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
