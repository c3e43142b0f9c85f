#pragma once

#include "engine/animation/Tween.hpp"
#include "rewards/boxes/JumpedChestRewardAnimationMonoComponent.hpp"

namespace Rewards {

// Lets a chest leap out of its place in the queue and land in front of the player.
class ChestSpawnMoveMonoComponent final : public engine::Component {
public:
    // From a place in the world. The chest has begun to open when the task ends.
    engine::Task<>
    MoveSpawnedChest(engine::Vector3 spawnPoint,
                     engine::Ref<JumpedChestRewardAnimationMonoComponent> chestAnimationComponent,
                     engine::CancellationToken token);

private:
    engine::Ref<engine::RectTransform> _moveRectTransform;
    float _jumpMoveTime = 0.3f;
    float _fallMoveTime = 0.25f;
    engine::Curve _toJumpTargetCurve, _toFinishTargetCurve;
    engine::Vector2 _jumpPoint{0, 300};

    BOOST_DESCRIBE_CLASS(ChestSpawnMoveMonoComponent, (), (), (),
                         (_moveRectTransform, _jumpMoveTime, _fallMoveTime, _toJumpTargetCurve,
                          _toFinishTargetCurve, _jumpPoint))
};

}
