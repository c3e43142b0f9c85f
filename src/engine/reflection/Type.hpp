#pragma once

#include "engine/base/TypeName.hpp"

#include <nlohmann/json_fwd.hpp>

#include <cstdint>
#include <functional>
#include <optional>
#include <span>
#include <string>
#include <string_view>

namespace engine {

using Json = nlohmann::ordered_json;

class Object;
struct Type;

// A named value of an enumeration.
struct EnumValue {
    std::string_view Name;
    std::int64_t Value;
};

// A described field of a record.
struct Member {
    std::string_view Name;
    const Type* (*OfType)();
    void* (*In)(void* record);
};

// What is known of a type while the game runs. JSON, table rows, the fields of templates and printed records
// are all read and written through it, so each of them is written once and compiles once. Values are passed
// by their address.
struct Type {
    enum class Kinds {
        Bool,
        Integer,
        Real,
        Text,
        Enumeration,
        Record,    // described members
        List,      // elements by index
        Map,       // text, number or enumeration keys
        Optional,  // one value or none
        Reference, // a Ref to an object of the scene
        Custom,    // reads and writes itself, as text or as JSON
    };

    Kinds Kind;
    std::string_view Name;
    TypeKey Key;

    // Integer and Enumeration; unsigned 64-bit values keep their bits.
    std::int64_t (*GetInteger)(const void*) = nullptr;
    void (*SetInteger)(void*, std::int64_t) = nullptr;
    std::int64_t Lowest = 0;
    std::int64_t Highest = 0;
    // Real; IsSingle marks 32-bit floats, which print shorter.
    double (*GetReal)(const void*) = nullptr;
    void (*SetReal)(void*, double) = nullptr;
    bool IsSingle = false;

    // Of an Enumeration and of a Record, in the order of their declaration.
    std::span<const EnumValue> Values;
    std::span<const Member> Members;

    // List, Map and Optional.
    const Type* (*Element)() = nullptr;
    const Type* (*MapKey)() = nullptr;
    std::size_t (*Count)(const void*) = nullptr;
    void (*Clear)(void*) = nullptr;
    void* (*At)(void* list, std::size_t index) = nullptr;  // also the value of an optional, with index 0
    void* (*Append)(void* list) = nullptr;                 // also fills an optional
    void* (*Insert)(void* map, const void* key) = nullptr; // the new value's address
    void (*ForEach)(const void* map,
                    const std::function<void(const void* key, const void* value)>&) = nullptr;
    // A fresh value of the map's key type, handed to the function.
    void (*WithNewKey)(const std::function<void(void* key)>&) = nullptr;

    // Reference. False when the object is not of the class that the field wants.
    bool (*SetReference)(void* field, Object* target) = nullptr;

    // Custom: one of the two pairs. A text that does not fit leaves the value and gives false.
    std::string (*ToText)(const void*) = nullptr;
    bool (*FromText)(void*, std::string_view) = nullptr;
    // For a text that names an asset: whether it is there.
    bool (*Exists)(std::string_view) = nullptr;
    void (*WriteJson)(const void*, Json&) = nullptr;
    void (*ReadJson)(void*, const Json&) = nullptr;

    const Member* Find(std::string_view memberName) const;
    std::optional<std::string_view> NameOf(std::int64_t value) const;
    std::optional<std::int64_t> ValueOf(std::string_view name) const;
};

// Names a value that its enumeration doesn't list. For the start, before anything is read.
void AddValue(const Type& enumeration, EnumValue value);

// Describes T; the description lives as long as the program. Reflection.hpp makes it.
template <class T>
const Type& TypeOf();

}
