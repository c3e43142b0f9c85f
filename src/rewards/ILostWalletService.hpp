#pragma once

#include "engine/tasks/Task.hpp"

namespace Rewards {

// Keeps the player's earnings when an event ends with its currency unspent.
class ILostWalletService {
public:
    virtual ~ILostWalletService() = default;
    // Turns what is left of an ended event's currency into coins, as soon as the table is quiet. What another
    // run takes stays as it is.
    virtual engine::Task<> PaySoon() = 0;
};

}
