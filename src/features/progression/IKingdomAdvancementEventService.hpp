/*
 * Lets the code that claims a card announce it to listeners, who get the card by reference as it
 * is raised.
 */
#pragma once

#include "engine/base/Event.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"

namespace Features::Progression {

class IKingdomAdvancementEventService {
public:
    virtual ~IKingdomAdvancementEventService() = default;
    virtual engine::Event<const KingdomAdvancementCardData&>& OnCardClaimed() = 0;
    virtual void CallOnClaimCard(const KingdomAdvancementCardData& cardData) = 0;
};

}
