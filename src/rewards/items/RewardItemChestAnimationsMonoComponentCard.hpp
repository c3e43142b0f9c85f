#pragma once

#include "engine/ui/CanvasGroup.hpp"
#include "rewards/items/IPlayWithoutFlyingEffects.hpp"

namespace Rewards {

class RewardItemChestAnimationsMonoComponentCard final : public engine::Component,
                                                         public IPlayWithoutFlyingEffects {
public:
    void Init() override;
    engine::Task<> PlayRewardEffects(engine::CancellationToken token) override;

private:
    engine::Ref<engine::CanvasGroup> _canvasGroup;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentCard, (), (), (), (_canvasGroup))
};

}
