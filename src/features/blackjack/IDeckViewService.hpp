#pragma once

#include "engine/base/Ref.hpp"
#include "features/blackjack/DeckLook.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// Has the deck that the player taps.
class IDeckViewService {
public:
    virtual ~IDeckViewService() = default;
    // None before the deck has been made.
    virtual engine::Ref<Foundation::Actor> DeckView() const = 0;
    virtual void SpawnDeckView() = 0;
    // Cards have it from their next deal on. Whoever changes it puts the earlier one back.
    virtual Foundation::IProperty<DeckLook>& Look() = 0;
};

}
