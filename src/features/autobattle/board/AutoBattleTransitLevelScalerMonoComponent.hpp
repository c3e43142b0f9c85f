#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Transform.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::AutoBattle {

// What grows on a level and sways when the player climbs on.
class AutoBattleTransitLevelScalerMonoComponent final : public engine::Component {
public:
    // The higher it stands, the later it begins.
    engine::Task<> PlayTransitPropsAnimation(double seconds, engine::CancellationToken token);

private:
    std::vector<engine::Ref<engine::Transform>> _scaledObjectTransforms;
    engine::Ref<engine::Transform> _bottomTransitPoint, _topTransitPoint;
    BOOST_DESCRIBE_CLASS(AutoBattleTransitLevelScalerMonoComponent, (), (), (),
                         (_scaledObjectTransforms, _bottomTransitPoint, _topTransitPoint))
};

}
