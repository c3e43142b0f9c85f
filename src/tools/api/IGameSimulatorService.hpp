#pragma once

#include "foundation/values/NotifiedProperty.hpp"

namespace Tools {

// Tells whether the game plays by itself. Views then skip every animation and never wait for a tap.
class IGameSimulatorService {
public:
    virtual ~IGameSimulatorService() = default;
    virtual Foundation::NotifiedProperty<bool>& IsSimulation() = 0;
};

}
