#pragma once

#include "engine/base/Ref.hpp"
#include "foundation/scene/Actor.hpp"

#include <vector>

namespace Features::EventBar {

// The heart cards of the hand on the table. They belong to the run, not to the cards, which are dealt again
// and again.
class EventBarCardsCounter final : public engine::Object {
public:
    using Cards = std::vector<engine::Ref<Foundation::Actor>>;

    int CurrentCountEventsCards() const { return int(_cards.size()); }
    void Add(Foundation::Actor& card) { _cards.emplace_back(card); }
    // The card is dealt anew.
    void Forget(const Foundation::Actor& card) { std::erase(_cards, &card); }
    void Reset() { _cards.clear(); }
    // For the end of the hand.
    Cards Take() { return std::exchange(_cards, {}); }

private:
    Cards _cards;
};

}
