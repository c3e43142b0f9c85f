#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"

namespace Features::Progression {

// Presents the cards that the player's crowns have claimed.
class IKingdomAdvancementService {
public:
    virtual ~IKingdomAdvancementService() = default;
    virtual engine::Task<> LoadAssets(engine::CancellationToken cts) = 0;
    // Pays the card's bonus and shows the card; ends when the player has seen it. For each card that is
    // claimed on the building site.
    virtual engine::Task<> CardReceived(KingdomAdvancementCardData cardData) = 0;
    virtual void Initialize() = 0;
};

}
