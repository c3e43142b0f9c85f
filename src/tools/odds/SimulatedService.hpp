/*
 * Base of the simulated services, which share one player record that they don't own.
 */
#pragma once

#include "tools/odds/SimulatedTable.hpp"

namespace Tools {

class SimulatedService : public engine::Object {
public:
    // The pointer is dereferenced at once, so it must not be null.
    explicit SimulatedService(SimulatedPlayer* player) : _player(*player) {}

protected:
    SimulatedPlayer& _player;
};

}
