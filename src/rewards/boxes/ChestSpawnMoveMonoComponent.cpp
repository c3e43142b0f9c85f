/*
 * Moves a chest up to its jump point and down to its anchored zero position while it grows to full
 * size. One sequence drives both motion and clips, so each clip starts when its part of the leap
 * is reached.
 */
#include "rewards/boxes/ChestSpawnMoveMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Rewards {

using namespace engine;

Task<> ChestSpawnMoveMonoComponent::MoveSpawnedChest(Vector3 spawnPoint,
                                                     Ref<JumpedChestRewardAnimationMonoComponent> chest,
                                                     CancellationToken token) {
    chest->PlayJumpInChestAnimation();
    _moveRectTransform->SetPosition(spawnPoint);
    _moveRectTransform->SetLocalScale(Vector3::All(0.18f));
    Sequence jump;
    // With the default times the top is reached at 0.34 s and the ground at 0.59 s; the growth
    // runs beside them and ends at 0.55 s.
    jump.AppendInterval(0.04)
        .Append(MoveAnchoredTo(*_moveRectTransform, _jumpPoint, _jumpMoveTime).SetEase(_toJumpTargetCurve))
        .AppendCallback([chest] { chest->PlayGroundedChestAnimation(); })
        .Append(MoveAnchoredTo(*_moveRectTransform, {}, _fallMoveTime).SetEase(_toFinishTargetCurve))
        .AppendCallback([chest] { chest->PlayOpenChestAnimation(); })
        .Insert(0, ScaleTo(*_moveRectTransform, 1, _jumpMoveTime + _fallMoveTime).SetEase(Ease::OutSine))
        .SetId("Chest jumps " + Holder().Name())
        .LinkTo(*this);
    return jump.Wait(std::move(token));
}

}
