#pragma once

#include "features/kingdom/buildings/BuildMetaBuildingViewMonoComponent.hpp"

namespace Features::Kingdom {

// The level at which a building stands on its island.
class UpgradeBuildingMonoComponent final : public engine::Component {
public:
    int Level() const { return _level; }
    int MaxLevel() const { return _maxLevel; }
    void SetLevel(int level);
    void InitializeWithLevel(int level, int maxLevel);
    // For somebody else's kingdom. Not all of it is empty: when all other buildings are missing, this one
    // stands.
    void InitializeWithRandomLevel(int countNonBuildElements, int maxElements);

private:
    int _level = -1;
    int _maxLevel = 0;
    engine::Ref<BuildMetaBuildingViewMonoComponent> _view;

    BOOST_DESCRIBE_CLASS(UpgradeBuildingMonoComponent, (), (), (), (_view))
};

}
