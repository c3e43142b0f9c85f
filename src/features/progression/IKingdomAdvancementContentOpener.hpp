#pragma once

#include "features/progression/KingdomAdvancementCardData.hpp"

namespace Features::Progression {

class IKingdomAdvancementContentOpener {
public:
    virtual ~IKingdomAdvancementContentOpener() = default;
    // Whether the player has the feature that these cards open.
    virtual bool IsContentOpened(KingdomAdvancementCardType kingdomAdvancementCardType) const = 0;
};

}
