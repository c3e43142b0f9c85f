#pragma once

#include "rewards/boxes/Place.hpp"

namespace Rewards {

// Brings rewards out of a box, one after the other, each to its place.
class RewardSpawnMoveMonoComponent final : public engine::Component {
public:
    using Transforms = std::vector<engine::Ref<engine::Transform>>;

    // Ends when the last one has arrived. There is a place for each of them. They stay below the box.
    engine::Task<> MoveFromChest(Transforms rewards, Places endPoints, engine::CancellationToken token);

private:
    void SetDefaultPositions(const Transforms& rewards);
    engine::Sequence RewardVisualLogicProcess(engine::Transform& moveRoot, Place endPosition) const;

    engine::Ref<engine::Transform> _moveFrom;
    float _rewardMoveTime = 0.45f;
    float _delayBetweenRewards = 0.09f;
    engine::Ease _speedEase = engine::Ease::OutCubic;
    engine::Ease _scaleEase = engine::Ease::OutBack;

    BOOST_DESCRIBE_CLASS(RewardSpawnMoveMonoComponent, (), (), (),
                         (_moveFrom, _rewardMoveTime, _delayBetweenRewards, _speedEase, _scaleEase))
};

}
