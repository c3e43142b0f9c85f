#pragma once

#include "engine/templates/Templates.hpp"
#include "features/collections/panel/CollectableSetViewMonoComponent.hpp"

namespace Features::Collections {

// The album's first page: all sets, and what the whole book gives.
class CollectableSetsMenuMonoComponent final : public engine::Component {
public:
    engine::Event<int> SetTapped;

    void OnCreated() override;
    // As the album is now.
    void UpdateViews();

private:
    void CreateSets();

    engine::TemplateHandle _setTemplate;
    engine::Ref<engine::SceneObject> _setsRoot, _bookTick;
    engine::Ref<engine::Image> _fillBar;
    engine::Ref<engine::Text> _progress, _bookReward;
    Ui::FillBarHorizontal _fillBarHorizontal;
    std::vector<engine::Ref<CollectableSetViewMonoComponent>> _sets;
    engine::Subscriptions _taps;
    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CollectableService> _collectableService;
    engine::Inject<CollectableNetworkRewardSpawner> _rewardSpawner;

    BOOST_DESCRIBE_CLASS(CollectableSetsMenuMonoComponent, (), (), (),
                         (_setTemplate, _setsRoot, _fillBar, _progress, _bookReward, _bookTick))
};

}
