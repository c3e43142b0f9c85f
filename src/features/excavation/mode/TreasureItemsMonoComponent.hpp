#pragma once

#include "engine/templates/Templates.hpp"
#include "features/excavation/mode/TreasureItemMonoComponent.hpp"
#include "rewards/boxes/ButtonClicksOnGiftRewardsSelectionObserverMonoComponent.hpp"

namespace Features::Excavation {

// The way of the stages. Four of them are seen, with the present one among them, and the last one stands
// apart.
class TreasureItemsMonoComponent final : public engine::Component {
public:
    void Initialize(const std::vector<StageData>& stages);
    void ShowStage(int stage, double seconds);

private:
    static constexpr int SeenItems = 4;

    engine::TemplateHandle _treasureItemTemplate, _finalItemTemplate;
    engine::Ref<engine::SceneObject> _root, _finalRoot;
    engine::Ref<Rewards::ButtonClicksOnGiftRewardsSelectionObserverMonoComponent> _oneListAtATime;
    float _offset = 170;
    std::vector<engine::Ref<TreasureItemMonoComponent>> _treasureItems;
    BOOST_DESCRIBE_CLASS(TreasureItemsMonoComponent, (), (), (),
                         (_treasureItemTemplate, _finalItemTemplate, _root, _finalRoot, _oneListAtATime,
                          _offset))
};

}
