/*
 * Fits a grid to a number of rewards: the count picks a layout from the config, and that layout
 * sets spacing, constraint count and one common scale for the cells and the views in them. Grid
 * and config have to be in place first, as the methods use them unchecked.
 */
#include "rewards/reveal/RewardsViewLayoutMonoComponent.hpp"

#include "engine/scene/World.hpp"

#include <algorithm>
#include <fmt/core.h>

namespace Rewards {

using namespace engine;

void RewardsViewLayoutMonoComponent::Construct(Ref<GridLayout> gridLayout,
                                               Config<RewardsLayoutConfig> layoutConfig) {
    _gridLayout = std::move(gridLayout);
    _layoutConfig = std::move(layoutConfig);
}

void RewardsViewLayoutMonoComponent::Setup(const RewardItemViews& views) {
    Rects elements;
    for (const auto& view : views)
        elements.emplace_back(view->GetRect());
    if (!elements.empty())
        SetupLayout(ResolveLayout(elements.size()), elements);
}

// An exact match in unique goes before the ranges. Otherwise, with a minimum of 3 and a center of
// 6, say, 2 or 3 rewards take minimum, 4 to 6 take center, and 7 or more take maximum.
const GameEventUILayoutData& RewardsViewLayoutMonoComponent::ResolveLayout(std::size_t elementsCount) const {
    const int count = int(elementsCount);
    const auto& [minimum, center, maximum, unique] = *_layoutConfig;
    const auto exact = std::ranges::find(unique, count, &GameEventUILayoutData::ElementsCount);
    if (exact != unique.end())
        return *exact;
    if (count <= minimum.ElementsCount)
        return minimum;
    return count <= center.ElementsCount ? center : maximum;
}

void RewardsViewLayoutMonoComponent::SetupLayout(const GameEventUILayoutData& layoutData,
                                                 const Rects& elements) {
    _gridLayout->Spacing = layoutData.CellsOffset;
    _gridLayout->ConstraintCount = layoutData.ConstraintCount;
    // The first view's size stands for all. The cell follows the scale of the views: at 0.5, a
    // view 200 wide gets a cell 100 wide.
    _gridLayout->CellSize = elements.front()->Size() * layoutData.CellsScale;
    for (const auto& element : elements)
        element->SetLocalScale(Vector3::All(layoutData.CellsScale));
}

RewardsViewLayoutMonoComponent::Rects RewardsViewLayoutMonoComponent::SetupEmptyElements(std::size_t count) {
    // Places from an earlier call go first, or they would still take up cells beside the new ones.
    for (const auto& element : _emptyElements)
        if (element)
            element->Holder().Destroy();
    _emptyElements.clear();
    for (std::size_t index = 0; index < count; ++index)
        _emptyElements.emplace_back(
            Root().GetWorld().CreateRect(fmt::format("LayoutElement_{}", index), Root()).Rect());
    _gridLayout->Rebuild();
    return _emptyElements;
}

}
