#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// Has the button that raises the bet.
class INextDeckViewService {
public:
    virtual ~INextDeckViewService() = default;
    // The bet button; none before the screen is there.
    virtual engine::Ref<Foundation::Actor> NextDeckActor() const = 0;
    virtual void Initialize() = 0;
};

}
