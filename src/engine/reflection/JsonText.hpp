#pragma once

#include "engine/reflection/Type.hpp"

#include <stdexcept>

namespace engine {

// A JSON text that is broken, or does not fit the record it is read into. Names the place.
class JsonError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// The game's one way to write and read JSON: members keep their exact names and order, 64-bit integers their
// digits; enumerations stand as numbers, as keys of a map by name. Absent members and nulls keep the record's
// own value, unknown members are ignored, names of enumeration values are accepted, and so are comments.
std::string WriteJsonText(const void* value, const Type& type);
void ReadJsonText(std::string_view text, void* value, const Type& type);

template <class T>
std::string ToJsonText(const T& value) {
    return WriteJsonText(&value, TypeOf<T>());
}
template <class T>
T FromJsonText(std::string_view text) {
    T value{};
    ReadJsonText(text, &value, TypeOf<T>());
    return value;
}

}
