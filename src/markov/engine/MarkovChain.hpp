#pragma once

#include "markov/engine/MarkovNode.hpp"

#include <functional>
#include <typeinfo>
#include <vector>

namespace Markov {

// A graph of steps that decides something: a run goes from node to node, each time over the first transition
// whose conditions all hold. The nodes belong to the configuration from which the chain is built.
class MarkovChain {
public:
    using Predicate = std::function<bool()>;

    void AddTransition(MarkovNode& fromNode, MarkovNode& toNode, std::vector<Predicate> conditions);
    void Clear() { _transitions.clear(); }

    // Ends after a node without transitions, or after as many steps as there are nodes with transitions.
    void GenerateSequence(MarkovNode& startNode);
    // The first node of exactly this class among those with transitions; none when there is none.
    template <class Node>
    Node* GetMarkovNodeByType() const {
        for (const Source& source : _transitions)
            if (typeid(*source.Node) == typeid(Node))
                return static_cast<Node*>(source.Node);
        return nullptr;
    }

private:
    struct MarkovTransition {
        MarkovNode* ToNode;
        std::vector<Predicate> Conditions;

        bool IsOpen() const;
    };
    struct Source {
        MarkovNode* Node;
        std::vector<MarkovTransition> Transitions;
    };

    Source* Find(const std::string& id);
    const MarkovTransition* FindOpen(const Source& source) const;

    std::vector<Source> _transitions;
};

}
