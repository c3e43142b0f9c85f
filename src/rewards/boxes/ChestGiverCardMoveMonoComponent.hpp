#pragma once

#include "engine/animation/Tween.hpp"

namespace Rewards {

// Lets album cards rise out of a chest together, backs first.
class ChestGiverCardMoveMonoComponent final : public engine::Component {
public:
    // There is a place in the world for each card.
    engine::Task<> MoveCardFromChest(std::vector<engine::Ref<engine::Transform>> cards,
                                     std::vector<engine::Vector3> endPoints, engine::CancellationToken token);

private:
    engine::Sequence CardVisualLogicProcess(engine::Transform& card, engine::Vector3 endPosition) const;

    engine::Ref<engine::Transform> _moveFrom;
    float _cardMoveTime = 0.55f;
    engine::Ease _speedXEase = engine::Ease::OutCubic;
    engine::Ease _speedYEase = engine::Ease::OutBack;
    engine::Ease _scaleEase = engine::Ease::OutBack;

    BOOST_DESCRIBE_CLASS(ChestGiverCardMoveMonoComponent, (), (), (),
                         (_moveFrom, _cardMoveTime, _speedXEase, _speedYEase, _scaleEase))
};

}
