#pragma once

#include "engine/reflection/JsonText.hpp"

#include <nlohmann/json.hpp>

#include <limits>

// Heavy: for source files only. Headers take JsonText.hpp, which knows texts alone.

namespace engine {

void WriteJson(const void* value, const Type& type, Json& json);
void ReadJson(const Json& json, void* value, const Type& type);
// A mistake in a file that people write. The place is the way to it, from member to member and from element
// to element by number.
struct JsonMistake {
    std::vector<std::string> Place;
    std::string Name;
};
// All members that no record of the type knows, and keys that are none of their map's.
std::vector<JsonMistake> UnknownMembers(const Json& json, const Type& type);
// All assets that are named but aren't there.
std::vector<JsonMistake> MissingAssets(const Json& json, const Type& type);
// The place of the value under a key, made when it is new; none when the text is no such key.
void* PlaceInMap(void* map, const Type& type, std::string_view key);
// Raises JsonError for a broken text, for one that is nested too deep, and for a record with more members
// than is said: each member is compared with all before it, so a stranger's text could take minutes.
constexpr std::size_t DeepestJson = 200;
Json ParseJson(std::string_view text, std::size_t mostMembers = std::numeric_limits<std::size_t>::max());

template <class T>
Json ToJson(const T& value) {
    Json json;
    WriteJson(&value, TypeOf<T>(), json);
    return json;
}
template <class T>
T FromJson(const Json& json) {
    T value{};
    ReadJson(json, &value, TypeOf<T>());
    return value;
}

}
