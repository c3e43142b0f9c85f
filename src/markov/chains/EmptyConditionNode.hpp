#pragma once

#include "markov/engine/MarkovNode.hpp"

namespace Markov {

// Does nothing: a place where ways part, or a run ends.
class EmptyConditionNode final : public MarkovNode {
public:
    void Execute() override {}
};

}
