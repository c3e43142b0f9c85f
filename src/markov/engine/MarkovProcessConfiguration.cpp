/*
 * Turns a graph's JSON file into live nodes and conditions, and later into a chain. The
 * constructor reads the file with its bases, makes the nodes, then the transitions that refer to
 * them by ID. InitializeProcesses can then fill a chain as often as wanted from the same objects.
 * Mistakes in the file surface as GraphError while constructing, each level adding its place to
 * the message.
 */
#include "markov/engine/MarkovProcessConfiguration.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "markov/engine/MarkovTypes.hpp"

#include <algorithm>

namespace Markov {

using engine::Json;
using engine::Share;

namespace {

Json ReadGraph(const std::string& name) {
    const auto text = engine::ReadFile(engine::ContentFolder() / "config/markov" / (name + ".json"));
    if (!text)
        throw GraphError("there is no such file");
    Json graph = engine::ParseJson(*text);
    const auto base = graph.find("Base");
    if (base == graph.end())
        return graph;
    // The base may have a base of its own, which this call has already merged in.
    Json whole = ReadGraph(base->get<std::string>());
    graph.erase(base);
    // A merge patch joins objects member by member but replaces arrays whole, and null removes a
    // member. So a graph can change one setting of one node, but if it has Transitions of its own,
    // it must list all of them.
    whole.merge_patch(graph);
    return whole;
}

// Makes a node or a condition from its settings; everything else in the braces must be known to it.
template <class Part>
Share<Part> Make(const MarkovTypes::Kind<Part>* (*find)(std::string_view), Json settings,
                 engine::Scope& scope) {
    const auto name = settings.at("Type").get<std::string>();
    const auto* kind = find(name);
    if (!kind)
        throw GraphError("nothing is called " + name);
    settings.erase("Type");
    // A kind without settings accepts no further member, so the first one left over is reported as
    // the mistake.
    const auto unknown = kind->Settings     ? engine::UnknownMembers(settings, *kind->Settings)
                         : settings.empty() ? std::vector<engine::JsonMistake>()
                                            : std::vector<engine::JsonMistake>{{{}, settings.begin().key()}};
    if (!unknown.empty())
        throw GraphError(name + " has no setting " + unknown.front().Name);
    return kind->Make(scope, settings);
}

Share<MarkovCondition> MakeCondition(Json settings, engine::Scope& scope) {
    const bool isPositive = settings.value("IsPositiveCondition", true);
    // This member belongs to every condition and not to the settings of a kind, so Make would
    // reject it as unknown.
    settings.erase("IsPositiveCondition");
    const auto condition = Make(&MarkovTypes::FindCondition, std::move(settings), scope);
    condition->IsPositiveCondition = isPositive;
    return condition;
}

}

MarkovProcessConfiguration::MarkovProcessConfiguration(std::string name) : _name(std::move(name)) {
    try {
        Build(ReadGraph(_name));
    } catch (const std::exception& error) {
        throw GraphError("config/markov/" + _name + ".json: " + error.what());
    }
}

void MarkovProcessConfiguration::Build(const Json& graph) {
    // Nodes come first because NodeOf can only find those already made.
    for (const auto& [id, settings] : graph.at("Nodes").items()) {
        try {
            _nodes.push_back(Make(&MarkovTypes::FindNode, settings, *_scope));
        } catch (const std::exception& error) {
            throw GraphError("node " + id + ": " + error.what());
        }
        _nodes.back()->ID = id;
    }
    for (const Json& transition : graph.at("Transitions")) {
        MarkovTransitionData& data =
            _transition.emplace_back(NodeOf(transition, "From"), NodeOf(transition, "To"));
        for (const Json& condition : transition.value("Conditions", Json::array()))
            data.Conditions.push_back(MakeCondition(condition, *_scope));
    }
}

Share<MarkovNode> MarkovProcessConfiguration::NodeOf(const Json& transition, const char* end) const {
    const auto id = transition.at(end).get<std::string>();
    const auto node =
        std::ranges::find_if(_nodes, [&](const auto& candidate) { return candidate->ID == id; });
    if (node == _nodes.end())
        throw GraphError("a transition names the unknown node " + id);
    return *node;
}

void MarkovProcessConfiguration::InitializeProcesses(MarkovChain& markovChain) {
    // AddTransition appends to what a node already has, so without this a second call would double
    // the transitions.
    markovChain.Clear();
    for (const MarkovTransitionData& transition : _transition) {
        std::vector<MarkovChain::Predicate> conditions;
        // The test runs anew each time the chain asks, so its answer follows the state of the game
        // during the run.
        for (const auto& condition : transition.Conditions)
            conditions.push_back([test = condition.Get()] { return test->Condition(); });
        markovChain.AddTransition(*transition.From, *transition.To, std::move(conditions));
    }
    // This reaches all nodes of the graph, even those that no transition names.
    for (const auto& node : _nodes)
        node->Initialize();
}

MarkovNode& MarkovProcessConfiguration::StartNode() const {
    // An empty list of transitions passes the constructor and is noticed only here, when a run
    // asks for its start.
    if (_transition.empty())
        throw std::out_of_range("config/markov/" + _name + ".json has no transition to start from");
    return *_transition.front().From;
}

}
