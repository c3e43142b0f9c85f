/*
 * Keeps adding a card apart from moving it: AddCard takes the view, and a separate task, which a
 * token can cancel, moves the one it is given.
 */
#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <vector>

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// Flies each new card to its place.
class ICardLayoutService {
public:
    virtual ~ICardLayoutService() = default;
    virtual void Reset() = 0;
    virtual void AddCard(Foundation::Actor& cardView) = 0;
    virtual std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const = 0;
    virtual engine::Task<> UpdateLayoutStaticPositions(engine::Ref<Foundation::Actor> cardView,
                                                       engine::CancellationToken token) = 0;
    // Returns no task, so there is nothing to await or cancel.
    virtual void UpdateLayoutStaticPositionsForce() = 0;
};

}
