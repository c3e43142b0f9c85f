#pragma once

#include "engine/tasks/Task.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"

#include <memory>
#include <vector>

namespace Features::Progression {

using SharedCard = std::shared_ptr<KingdomAdvancementCardData>;

// The cards that the player's crowns unlock, each a level of some feature.
class IKingdomAdvancementDataService {
public:
    virtual ~IKingdomAdvancementDataService() = default;
    // All cards by the crowns that they need, which is also the order in which they are claimed.
    virtual std::vector<SharedCard> KingdomAdvancementOrderedCards() const = 0;
    // The first card that the player hasn't claimed; none when he has them all.
    SharedCard NextCard() const {
        for (const SharedCard& card : KingdomAdvancementOrderedCards())
            if (!card->IsClaimed)
                return card;
        return nullptr;
    }
    // The cards of a feature, lowest level first; empty for a feature without cards.
    virtual const std::vector<SharedCard>& KingdomAdvancementCards(KingdomAdvancementCardType type) const = 0;
    // The level that the claimed cards of a feature give. At least that of its first card, 1 without cards.
    virtual int ClaimedLevel(KingdomAdvancementCardType type) const = 0;
    // The level that this number of crowns gives, which falls when crowns are lost.
    virtual int ReachedLevel(KingdomAdvancementCardType type, std::int64_t crowns) const = 0;
    // Whether the player has opened the cards' panel before, so that its lesson doesn't come again.
    virtual bool IsFirstOpen() const = 0;
    // Saved with the next save.
    virtual void SetIsFirstOpen(bool isFirstOpen) = 0;
    virtual engine::Task<> Initialize() = 0;
    // Claims and announces every card that this number of crowns reaches.
    virtual engine::Task<> CheckCardsToOpen(std::int64_t crowns) = 0;
    // All cards can be claimed anew, as a simulated game or a tester wants it.
    virtual engine::Task<> ForceReset() = 0;
    virtual int CountResets() const = 0;
};

}
