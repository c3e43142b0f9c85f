#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::GlobalEvents {

// A run that can owe the player something when it is over: a bag, a prize to choose, what he has paid for. It
// is paid as the run ends, or, when the game was closed then, at the next start.
class IOwingRun {
public:
    virtual ~IOwingRun() = default;
    // Before the run starts. Days after its end nothing follows but PayRest, and the run has its tables and
    // services for that, but nothing on the screen.
    virtual engine::Task<> LoadRecord() = 0;
    // Hands to the give-out what the record still owes, and saves it without that. Each reward needs a CallId
    // of its own: a game that ends meanwhile does this again.
    virtual engine::Task<> PayRest() = 0;
};

}
