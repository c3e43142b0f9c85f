#pragma once

#include "engine/base/Object.hpp"

#include <string>

namespace Markov {

// One step of a decision: a draw or a calculation, whose outcome goes into the data of its chain.
class MarkovNode : public engine::Object {
public:
    virtual void Execute() = 0;
    // Called at every build of the chain: what the node remembers from run to run starts over.
    virtual void Initialize() {}

    // Nodes of one ID are the same node to a chain.
    std::string ID;
};

}
