#pragma once

#include "engine/reflection/Reflection.hpp"
#include "foundation/names/IndexGenerator.hpp"

namespace Foundation {

// A feature's own value of an enumeration that lists only the oldest ones. Its number follows from its name,
// so features need not agree on numbers:
//     inline constexpr auto Picnic = OwnName<ContentType>("Picnic");
template <class Enumeration>
constexpr Enumeration OwnName(std::string_view name) {
    return Enumeration{IndexGenerator::GenerateIndex(name)};
}

// Lets content, stored data and logs know such a value, before anything is read. The name has to stay in
// memory.
template <class Enumeration>
Enumeration AddOwnName(const char* name) {
    const auto value = OwnName<Enumeration>(name);
    engine::AddValue(engine::TypeOf<Enumeration>(), {name, std::int64_t(value)});
    return value;
}

}
