/*
 * Holds the nodes that have transitions, each with its transitions in the order they were added,
 * and walks from one to the next. AddTransition fills this list by node ID, and GenerateSequence
 * runs the start node, then follows the first open transition of the current node and runs its
 * target. The chain keeps bare pointers, so the nodes must outlive it.
 */
#include "markov/engine/MarkovChain.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Markov {

bool MarkovChain::MarkovTransition::IsOpen() const {
    // An empty list counts as open, so a transition without conditions works as the fallback after
    // the others.
    return std::ranges::all_of(Conditions, [](const Predicate& condition) { return condition(); });
}

void MarkovChain::AddTransition(MarkovNode& fromNode, MarkovNode& toNode, std::vector<Predicate> conditions) {
    Source* source = Find(fromNode.ID);
    if (!source)
        source = &_transitions.emplace_back(&fromNode);
    source->Transitions.push_back({&toNode, std::move(conditions)});
}

void MarkovChain::GenerateSequence(MarkovNode& startNode) {
    startNode.Execute();
    const Source* current = Find(startNode.ID);
    if (!current)
        Log::Editor::Debug("CURRENT NODE BREAK {0} with ID {1}", engine::TypeNameOf(startNode), startNode.ID);
    // The limit ends graphs that loop: with 3 nodes that have transitions, at most 3 more nodes
    // run after the start.
    for (std::size_t step = 0; current && step < _transitions.size(); ++step) {
        const MarkovTransition* transition = FindOpen(*current);
        if (!transition)
            return; // nothing ran, so no later try could find another answer
        // A target without transitions isn't found here; it still runs below, and then the loop
        // ends.
        current = Find(transition->ToNode->ID);
        (current ? current->Node : transition->ToNode)->Execute();
    }
}

MarkovChain::Source* MarkovChain::Find(const std::string& id) {
    const auto source =
        std::ranges::find_if(_transitions, [&](const Source& candidate) { return candidate.Node->ID == id; });
    return source == _transitions.end() ? nullptr : &*source;
}

const MarkovChain::MarkovTransition* MarkovChain::FindOpen(const Source& source) const {
    const auto transition = std::ranges::find_if(source.Transitions, &MarkovTransition::IsOpen);
    return transition == source.Transitions.end() ? nullptr : &*transition;
}

}
