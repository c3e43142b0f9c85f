#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::Raids {

// Shows on the blackjack screen whom the next robbery will hit.
class INextStealService {
public:
    virtual ~INextStealService() = default;
    virtual void Initialize() = 0;
    // None before the blackjack screen first opens.
    virtual engine::Ref<Foundation::Actor> Button() const = 0;
};

}
