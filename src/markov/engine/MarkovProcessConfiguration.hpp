#pragma once

#include "engine/reflection/Type.hpp"
#include "engine/scopes/Inject.hpp"
#include "markov/engine/MarkovChain.hpp"
#include "markov/engine/MarkovCondition.hpp"

namespace Markov {

// A graph's file or one of its parts that can't be used; the message names the file and the place.
class GraphError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// The graph of content/config/markov/NAME.json: named nodes, and the transitions between them in the order in
// which they are tried. A run starts where the first transition does. A graph can build on another one and
// change some of its nodes.
class MarkovProcessConfiguration final : public engine::Object {
public:
    explicit MarkovProcessConfiguration(std::string name);

    // Builds the chain anew; whatever its nodes remembered is forgotten.
    void InitializeProcesses(MarkovChain& markovChain);
    MarkovNode& StartNode() const;
    const std::string& Name() const { return _name; }

private:
    struct MarkovTransitionData {
        engine::Share<MarkovNode> From, To;
        std::vector<engine::Share<MarkovCondition>> Conditions;
    };

    void Build(const engine::Json& graph);
    engine::Share<MarkovNode> NodeOf(const engine::Json& transition, const char* end) const;

    const std::string _name;
    engine::Inject<engine::Scope> _scope;
    std::vector<engine::Share<MarkovNode>> _nodes;
    std::vector<MarkovTransitionData> _transition;
};

}
