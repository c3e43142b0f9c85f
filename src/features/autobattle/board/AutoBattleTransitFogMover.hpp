#pragma once

#include "engine/animation/Curve.hpp"
#include "engine/scene/Transform.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::AutoBattle {

// Banks of fog that drift together.
struct FogAnimationLayer {
    std::vector<engine::Ref<engine::RectTransform>> LayerFogRoots;
    float MinLayerMoveDistance = 0, MaxLayerMoveDistance = 0; // downwards
};
BOOST_DESCRIBE_STRUCT(FogAnimationLayer, (), (LayerFogRoots, MinLayerMoveDistance, MaxLayerMoveDistance))

// The fog that hides where one step of the mountain ends and the next begins.
class AutoBattleTransitFogMover final : public engine::Component {
public:
    // Each layer sinks by a way of its own, and the banks of the first one also change sides.
    engine::Task<> PlayFogAnimation(double seconds, engine::Curve curve, engine::CancellationToken token);

private:
    std::vector<FogAnimationLayer> _fogAnimationLayers;
    BOOST_DESCRIBE_CLASS(AutoBattleTransitFogMover, (), (), (), (_fogAnimationLayers))
};

}
