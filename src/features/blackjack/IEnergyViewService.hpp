#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// Has the energy bar, in the look of the current kingdom.
class IEnergyViewService {
public:
    virtual ~IEnergyViewService() = default;
    virtual engine::Ref<Foundation::Actor> EnergyViewActor() const = 0;
    virtual void Initialize() = 0;
};

}
