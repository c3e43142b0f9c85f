/*
 * Keeps the kinds of components in one map by name; adding a name again replaces its entry. The
 * keys are views, so the text of a name must outlive the map.
 */
#include "engine/templates/ComponentTypes.hpp"

#include <algorithm>
#include <unordered_map>

namespace engine {

namespace {

std::unordered_map<std::string_view, ComponentType>& All() {
    static std::unordered_map<std::string_view, ComponentType> types;
    return types;
}

}

void ComponentTypes::Add(const ComponentType& type) { All()[type.Name] = type; }

const ComponentType* ComponentTypes::Find(std::string_view name) {
    const auto place = All().find(name);
    return place == All().end() ? nullptr : &place->second;
}

std::vector<std::string_view> ComponentTypes::Names() {
    std::vector<std::string_view> names;
    for (const auto& [name, type] : All())
        names.push_back(name);
    // The map has no order of its own.
    std::ranges::sort(names);
    return names;
}

}
