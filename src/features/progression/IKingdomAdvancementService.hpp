#pragma once

#include "engine/math/Vector.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"

#include <optional>

namespace Features::Progression {

// Presents the cards that the player's crowns have claimed.
class IKingdomAdvancementService {
public:
    virtual ~IKingdomAdvancementService() = default;
    virtual engine::Task<> LoadAssets(engine::CancellationToken cts) = 0;
    // What was claimed since the game began and has not been shown yet.
    virtual const std::vector<KingdomAdvancementCardData>& UnseenCards() const = 0;
    // Shows the card and pays its bonus; ends when the player has seen it. The crown that has won it flies
    // from there, or out of the middle.
    virtual engine::Task<> CardReceived(KingdomAdvancementCardData cardData,
                                        std::optional<engine::Vector3> crownFrom = std::nullopt) = 0;
    virtual void Initialize() = 0;
};

}
