#pragma once

#include "engine/base/Ref.hpp"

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
};

}
