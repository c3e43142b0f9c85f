#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Features::Kingdom {

// Places over a building: where crowns rise from it and where attackers aim.
class UITargetMonoComponent final : public engine::Component {
public:
    engine::Transform& BiomeAttackTarget() const { return *_biomeAttackTarget; }
    // Higher on a higher building.
    engine::Transform& GetAttackerTargetRoot(int level) const;

private:
    engine::Ref<engine::Transform> _biomeAttackTarget;
    std::vector<engine::Ref<engine::Transform>> _attackerTargetRoot; // by level
    engine::Ref<engine::Transform> _brokenTargetRoot;                // below level 0

    BOOST_DESCRIBE_CLASS(UITargetMonoComponent, (), (), (),
                         (_biomeAttackTarget, _attackerTargetRoot, _brokenTargetRoot))
};

}
