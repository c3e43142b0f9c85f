#pragma once

#include "engine/base/Event.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// Tells taps on a deck from holds.
class IDeckClickController {
public:
    virtual ~IDeckClickController() = default;
    virtual void Init(Foundation::Actor& deckView) = 0;
    virtual void EnableDeckButton() = 0;
    virtual void DisableDeckButton() = 0;
    virtual bool IsCanBePressed() const = 0;
    virtual engine::Event<>& SingleClick() = 0;
    virtual engine::Event<>& PointerUp() = 0;
    virtual engine::Event<>& PointerDown() = 0;
    virtual engine::Event<>& LongPress() = 0;
    // The share of a hold that has passed; -1 after it was let go early.
    virtual Foundation::IReadonlyProperty<float>& PressProgress() = 0;
};

}
