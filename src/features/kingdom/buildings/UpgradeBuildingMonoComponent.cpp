#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"

#include "engine/random/Random.hpp"

namespace Features::Kingdom {

void UpgradeBuildingMonoComponent::SetLevel(int level) {
    _level = level;
    _view->EnableView(level);
}

void UpgradeBuildingMonoComponent::InitializeWithLevel(int level, int maxLevel) {
    _maxLevel = maxLevel;
    SetLevel(level);
}

void UpgradeBuildingMonoComponent::InitializeWithRandomLevel(int countNonBuildElements, int maxElements) {
    const int lowest = countNonBuildElements + 1 == maxElements ? 1 : -1;
    InitializeWithLevel(engine::Random::Shared().Integer(lowest, 3), 3);
}

}
