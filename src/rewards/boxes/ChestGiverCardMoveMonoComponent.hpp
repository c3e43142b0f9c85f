#pragma once

#include "rewards/boxes/Place.hpp"

namespace Rewards {

// Lets album cards rise out of a chest together, backs first.
class ChestGiverCardMoveMonoComponent final : public engine::Component {
public:
    // There is a place for each card.
    engine::Task<> MoveCardFromChest(std::vector<engine::Ref<engine::Transform>> cards, Places endPoints,
                                     engine::CancellationToken token);

private:
    engine::Sequence CardVisualLogicProcess(engine::Transform& card, const Place& endPosition) const;

    engine::Ref<engine::Transform> _moveFrom;
    float _cardMoveTime = 0.55f;
    engine::Ease _speedXEase = engine::Ease::OutCubic;
    engine::Ease _speedYEase = engine::Ease::OutBack;
    engine::Ease _scaleEase = engine::Ease::OutBack;

    BOOST_DESCRIBE_CLASS(ChestGiverCardMoveMonoComponent, (), (), (),
                         (_moveFrom, _cardMoveTime, _speedXEase, _speedYEase, _scaleEase))
};

}
