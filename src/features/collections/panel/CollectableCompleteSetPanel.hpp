#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/collections/CollectableBookConfiguration.hpp"
#include "features/collections/panel/CollectableCompletePanel.hpp"
#include "features/collections/panel/CollectableCompleteSetPanel.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Collections {

class CollectableCompleteSetPanel final : public CollectableCompletePanel {
public:
    void ShowSet(const CollectableSetConfigData& set);

private:
    engine::Ref<engine::Text> _name;
    // The set's cards, in a fan, the golden one in their middle.
    std::vector<engine::Ref<engine::Image>> _cards;
    engine::Ref<engine::Image> _completeSet;

    BOOST_DESCRIBE_CLASS(CollectableCompleteSetPanel, (CollectableCompletePanel), (), (),
                         (_name, _cards, _completeSet))
};

// The state that opens the panel fills it.
using CollectableCompleteSetPanelPresenter = Ui::SilentPresenter<CollectableCompleteSetPanel>;

}
