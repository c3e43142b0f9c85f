/*
 * Builds a view for each stage, the last one with its own template and root, and slides the others
 * so that the present stage stays in sight.
 */
#include "features/excavation/mode/TreasureItemsMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Excavation {

using namespace engine;

void TreasureItemsMonoComponent::Initialize(const std::vector<StageData>& stages) {
    std::vector<Ref<Foundation::Actor>> chests;
    for (std::size_t stage = 0; stage < stages.size(); ++stage) {
        const bool isLast = stage + 1 == stages.size();
        const TemplateHandle& look = isLast ? _finalItemTemplate : _treasureItemTemplate;
        auto& item = look.Instantiate<TreasureItemMonoComponent>(isLast ? *_finalRoot : *_root);
        item.Initialize(stages[stage], int(stage) + 1);
        _treasureItems.emplace_back(item);
        chests.push_back(item.Chest());
    }
    _oneListAtATime->Initialize(std::move(chests));
}

void TreasureItemsMonoComponent::ShowStage(int stage, double seconds) {
    const int last = int(_treasureItems.size()) - 1;
    // The window begins two items before the present stage, but neither before item 0 nor so late
    // that it runs past the row. With 10 stages, if SeenItems were 5, stage 8 gives clamp(6, 0, 4)
    // = 4, so items 4 to 8 are seen. The inner max keeps the upper bound from falling below 0 when
    // there are few stages.
    const int first = std::clamp(stage - 2, 0, std::max(0, last - SeenItems));
    for (int item = 0; item <= last; ++item) {
        TreasureItemMonoComponent& view = *_treasureItems[std::size_t(item)];
        view.UpdateViews(item == stage, item < stage);
        // The final item has its own place, so it is neither moved nor faded.
        if (item == last)
            break;
        MoveAnchoredXTo(view.GetRect(), float(item - first) * _offset, seconds);
        FadeTo(*view.Group, item >= first && item < first + SeenItems ? 1 : 0, seconds);
    }
}

}
