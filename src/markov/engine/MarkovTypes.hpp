#pragma once

#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/scopes/Scope.hpp"
#include "markov/engine/MarkovCondition.hpp"
#include "markov/engine/MarkovNode.hpp"

namespace Markov {

// The kinds of nodes and conditions that a graph can name. Each library adds its own before a graph is built:
//     MarkovTypes::AddNodes<RollDiceNode, EmptyConditionNode>();
// A kind with numbers to set has a described record Settings and is made from it.
class MarkovTypes {
public:
    template <class Part>
    struct Kind {
        // None for a kind without settings.
        const engine::Type* Settings;
        engine::Share<Part> (*Make)(engine::Scope& scope, const engine::Json& settings);
    };

    template <class... Nodes>
    static void AddNodes() {
        (Add(engine::TypeName<Nodes>(), KindOf<MarkovNode, Nodes>()), ...);
    }
    template <class... Conditions>
    static void AddConditions() {
        (Add(engine::TypeName<Conditions>(), KindOf<MarkovCondition, Conditions>()), ...);
    }
    static const Kind<MarkovNode>* FindNode(std::string_view name);
    static const Kind<MarkovCondition>* FindCondition(std::string_view name);

private:
    static void Add(std::string_view name, const Kind<MarkovNode>& kind);
    static void Add(std::string_view name, const Kind<MarkovCondition>& kind);
    static void ReadSettings(const engine::Json& json, void* settings, const engine::Type& type);

    template <class Part, class T>
    static Kind<Part> KindOf() {
        if constexpr (requires { typename T::Settings; }) {
            const auto make = [](engine::Scope& scope, const engine::Json& json) -> engine::Share<Part> {
                typename T::Settings settings{};
                ReadSettings(json, &settings, engine::TypeOf<typename T::Settings>());
                return scope.Create<T>(std::move(settings));
            };
            return {&engine::TypeOf<typename T::Settings>(), make};
        } else {
            return {nullptr, [](engine::Scope& scope, const engine::Json&) -> engine::Share<Part> {
                        return scope.Create<T>();
                    }};
        }
    }
};

}
