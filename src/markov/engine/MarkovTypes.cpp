/*
 * Keeps two registries, one for nodes and one for conditions, that map a type's name to the way to
 * make it. The Add overloads fill them and the Find functions answer null for a name that nobody
 * added.
 */
#include "markov/engine/MarkovTypes.hpp"

#include "engine/reflection/Json.hpp"

#include <map>

namespace Markov {

namespace {

template <class Part>
std::map<std::string_view, MarkovTypes::Kind<Part>>& All() {
    // Made at first use, so libraries can add kinds in any order, and never deleted, so it stays
    // usable until the program ends. The keys are views: the names must live as long.
    static auto* kinds = new std::map<std::string_view, MarkovTypes::Kind<Part>>;
    return *kinds;
}

template <class Part>
const MarkovTypes::Kind<Part>* Find(std::string_view name) {
    const auto kind = All<Part>().find(name);
    return kind == All<Part>().end() ? nullptr : &kind->second;
}

}

const MarkovTypes::Kind<MarkovNode>* MarkovTypes::FindNode(std::string_view name) {
    return Find<MarkovNode>(name);
}
const MarkovTypes::Kind<MarkovCondition>* MarkovTypes::FindCondition(std::string_view name) {
    return Find<MarkovCondition>(name);
}

// Adding a name again replaces the earlier kind.
void MarkovTypes::Add(std::string_view name, const Kind<MarkovNode>& kind) { All<MarkovNode>()[name] = kind; }
void MarkovTypes::Add(std::string_view name, const Kind<MarkovCondition>& kind) {
    All<MarkovCondition>()[name] = kind;
}

void MarkovTypes::ReadSettings(const engine::Json& json, void* settings, const engine::Type& type) {
    engine::ReadJson(json, settings, type);
}

}
