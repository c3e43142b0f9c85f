#pragma once

#include "markov/engine/MarkovProcessConfiguration.hpp"

namespace Markov {

// One kind of decision of the game: a graph and the chain that is built from it.
class MarkovProcess {
public:
    explicit MarkovProcess(std::string graph) : _configuration(std::move(graph)) {}

    void Initialize() { _configuration.InitializeProcesses(_chain); }
    void Run() { _chain.GenerateSequence(_configuration.StartNode()); }

private:
    MarkovProcessConfiguration _configuration;
    MarkovChain _chain;
};

}
