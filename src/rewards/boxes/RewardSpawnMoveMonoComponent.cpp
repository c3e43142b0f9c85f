/*
 * Sends rewards out of a box on flights that overlap. MoveFromChest first gathers all of them at
 * the box, then gives each its own small sequence, started a little after the one before.
 */
#include "rewards/boxes/RewardSpawnMoveMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Rewards {

using namespace engine;

namespace {

constexpr float sizeInBox = 0.4f;

}

Task<> RewardSpawnMoveMonoComponent::MoveFromChest(Transforms rewards, Places endPoints,
                                                   CancellationToken token) {
    SetDefaultPositions(rewards);
    Sequence all;
    // With the default times three rewards start at 0, 0.09 and 0.18 s, and the last arrives at
    // 0.63 s.
    for (std::size_t index = 0; index < rewards.size(); ++index)
        all.Insert(double(index) * _delayBetweenRewards,
                   RewardVisualLogicProcess(*rewards[index], endPoints.at(index)));
    all.SetId("Rewards out of " + Holder().Name()).LinkTo(*this);
    return all.Wait(std::move(token));
}

void RewardSpawnMoveMonoComponent::SetDefaultPositions(const Transforms& rewards) {
    for (const auto& reward : rewards) {
        reward->Holder().SetParent(_moveFrom->Holder());
        reward->SetPosition(_moveFrom->Position());
    }
}

Sequence RewardSpawnMoveMonoComponent::RewardVisualLogicProcess(Transform& moveRoot,
                                                                Place endPosition) const {
    // Kept before the reward is shrunk, as the scale to grow back to.
    const Vector3 scale = moveRoot.LocalScale();
    moveRoot.SetLocalScale(scale * sizeInBox);
    Sequence one;
    // Runs at the reward's own turn, so one that came inactive stays hidden until then.
    one.AppendCallback([reward = Ref<SceneObject>(moveRoot.Holder())] { reward->SetActive(true); })
        .Append(MoveTo(moveRoot, endPosition(), _rewardMoveTime)
                    .SetWay([endPosition](const Vector3& begin, const Vector3&, float share) {
                        // Asked again at each step, because the end handed to MoveTo dates from
                        // when the sequence was built.
                        return Mix(begin, endPosition(), share);
                    })
                    .SetEase(_speedEase))
        .Join(ScaleTo(moveRoot, scale, _rewardMoveTime).SetEase(_scaleEase));
    return one;
}

}
