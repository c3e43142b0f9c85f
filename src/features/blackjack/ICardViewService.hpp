/*
 * Turns card data into actors and runs the movements of the cards as a group. SpawnCard handles
 * one card and returns its actor, while the fading, trembling and folding tasks take no card and
 * can be cancelled by their token.
 */
#pragma once

#include "engine/base/Ref.hpp"
#include "engine/math/Vector.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/Task.hpp"

#include <vector>

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

struct CardData;

// The cards on the table.
class ICardViewService {
public:
    virtual ~ICardViewService() = default;
    virtual engine::Ref<Foundation::Actor> SpawnCard(const CardData& cardData) = 0;
    virtual void Reset() = 0;
    virtual void ReturnViewsToPool() = 0;
    virtual engine::Task<> FadeAllCards(engine::CancellationToken token) = 0;
    // One that doesn't fade.
    virtual bool AnyCardLies() const = 0;
    // The list is a copy, so changing it leaves the service's own cards alone, but its entries
    // still refer to the same actors.
    virtual std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const = 0;
    // The source is signalled when the first card arrives.
    virtual engine::Task<> MoveCardsToFold(engine::Vector3 point, engine::CompletionSource<> firstPumpUtc,
                                           engine::CancellationToken token) = 0;
    virtual engine::Task<> TremblingCards(engine::CancellationToken token) = 0;
};

}
