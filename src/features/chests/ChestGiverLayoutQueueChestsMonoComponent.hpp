#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <deque>

namespace Features::Collections {

// The chests that wait to be opened, side by side.
class ChestGiverLayoutQueueChestsMonoComponent final : public engine::Component {
public:
    void Show(const std::vector<Rewards::MainRewardType>& chests);
    // Takes the first one away and tells where it stood. The others move up a little later.
    engine::Vector3 MoveQueue();

private:
    void UpdateCountView();
    // In the middle of the strip; a row that is too long for it begins at the edge.
    float PlaceOfRow() const;

    engine::TemplateHandle _chestQueue;
    engine::Ref<engine::RectTransform> _containerRoot;
    engine::Ref<engine::Text> _countText;
    std::deque<engine::Ref<engine::SceneObject>> _layoutChestsQueue;
    int _countMaxChests = 0;

    BOOST_DESCRIBE_CLASS(ChestGiverLayoutQueueChestsMonoComponent, (), (), (),
                         (_chestQueue, _containerRoot, _countText))
};

}
