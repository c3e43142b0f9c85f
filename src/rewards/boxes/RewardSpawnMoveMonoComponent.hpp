#pragma once

#include "engine/animation/Tween.hpp"

namespace Rewards {

// Brings rewards out of a box, one after the other, each to its place.
class RewardSpawnMoveMonoComponent final : public engine::Component {
public:
    using Transforms = std::vector<engine::Ref<engine::Transform>>;

    // Ends when the last one has arrived. There is a place in the world for each of them. They stay below the
    // box.
    engine::Task<> MoveFromChest(Transforms rewards, std::vector<engine::Vector3> endPoints,
                                 engine::CancellationToken token);

private:
    void SetDefaultPositions(const Transforms& rewards);
    engine::Sequence RewardVisualLogicProcess(engine::Transform& moveRoot, engine::Vector3 endPosition) const;

    engine::Ref<engine::Transform> _moveFrom;
    float _rewardMoveTime = 0.45f;
    float _delayBetweenRewards = 0.09f;
    engine::Ease _speedEase = engine::Ease::OutCubic;
    engine::Ease _scaleEase = engine::Ease::OutBack;

    BOOST_DESCRIBE_CLASS(RewardSpawnMoveMonoComponent, (), (), (),
                         (_moveFrom, _rewardMoveTime, _delayBetweenRewards, _speedEase, _scaleEase))
};

}
