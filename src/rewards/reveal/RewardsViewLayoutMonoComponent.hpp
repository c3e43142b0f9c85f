#pragma once

#include "engine/config/Config.hpp"
#include "engine/layout/GridLayout.hpp"
#include "rewards/items/GameRewardItemViewsFactory.hpp"
#include "rewards/reveal/RewardsLayoutConfig.hpp"

namespace Rewards {

// Lets any number of rewards look composed: their number decides columns and size.
class RewardsViewLayoutMonoComponent final : public engine::Component {
public:
    using Rects = std::vector<engine::Ref<engine::RectTransform>>;

    engine::SceneObject& Root() const { return _gridLayout->Holder(); }
    // Another grid and its layouts from now on.
    void Construct(engine::Ref<engine::GridLayout> gridLayout,
                   engine::Config<RewardsLayoutConfig> layoutConfig);

    // Sizes the views, and the grid for them, by how many there are.
    void Setup(const RewardItemViews& views);
    // Empty places in the grid for views that come from elsewhere. They lie where they belong at once.
    Rects SetupEmptyElements(std::size_t count);
    const GameEventUILayoutData& ResolveLayout(std::size_t elementsCount) const;

private:
    void SetupLayout(const GameEventUILayoutData& layoutData, const Rects& elements);

    engine::Ref<engine::GridLayout> _gridLayout;
    engine::Config<RewardsLayoutConfig> _layoutConfig;
    Rects _emptyElements;

    BOOST_DESCRIBE_CLASS(RewardsViewLayoutMonoComponent, (), (), (), (_gridLayout, _layoutConfig))
};

}
