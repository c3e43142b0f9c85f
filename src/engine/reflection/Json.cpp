/*
 * Converts between Json and values in memory, led by the Type that describes them. WriteJson and
 * ReadJson choose by the type's kind and call themselves for members and elements. Reading writes
 * straight into the target, so after a JsonError the parts read before it stay changed.
 * UnknownMembers and MissingAssets walk through Json beside its Type and need no value.
 */
#include "engine/reflection/Json.hpp"

#include <charconv>
#include <cmath>

namespace engine {

namespace {

using Kinds = Type::Kinds;

// Must give what ReadKey can read back. An enumeration's value without a name becomes its number,
// such as "7".
std::string KeyText(const void* key, const Type& type) {
    switch (type.Kind) {
    case Kinds::Text:
        return *static_cast<const std::string*>(key);
    case Kinds::Enumeration:
        if (const auto name = type.NameOf(type.GetInteger(key)))
            return std::string(*name);
        [[fallthrough]];
    case Kinds::Integer:
        return std::to_string(type.GetInteger(key));
    default:
        if (type.ToText)
            return type.ToText(key);
        throw JsonError(std::string(type.Name) + " can't be the key of a map");
    }
}

std::optional<std::int64_t> ParseInteger(std::string_view text) {
    std::int64_t value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    // The number must fill the whole text: "12a", an empty text and a number too large for 64 bits
    // all give none.
    return error == std::errc() && end == text.data() + text.size() ? std::optional(value) : std::nullopt;
}

bool ReadKey(std::string_view text, void* key, const Type& type) {
    if (type.Kind == Kinds::Text) {
        *static_cast<std::string*>(key) = text;
        return true;
    }
    if (type.FromText)
        return type.FromText(key, text);
    // Names come first, then numbers, so that the keys KeyText wrote for nameless values are found
    // again.
    const auto value =
        type.Kind == Kinds::Enumeration && type.ValueOf(text) ? type.ValueOf(text) : ParseInteger(text);
    if (value)
        type.SetInteger(key, *value);
    return value.has_value();
}

[[noreturn]] void ThrowMisfit(const Json& json, const Type& type) {
    std::string text = json.dump();
    if (text.size() > 40)
        text = text.substr(0, 40) + "...";
    throw JsonError(text + " is no " + std::string(type.Name));
}

// None for what is no whole number, or no name of the enumeration.
std::optional<std::int64_t> WholeNumber(const Json& json, const Type& type) {
    // A string may hold an enumeration's name or, for an integer, its digits.
    if (json.is_string()) {
        const auto text = json.get<std::string_view>();
        return type.Kind == Kinds::Enumeration ? type.ValueOf(text) : ParseInteger(text);
    }
    if (json.is_number_integer())
        return json.get<std::int64_t>();
    if (!json.is_number_float())
        return std::nullopt;
    const double real = json.get<double>();
    // 3.0 passes as 3, while 3.5 doesn't. The bound keeps the conversion within 64 bits and also
    // turns away infinity.
    const bool isWhole = real == std::trunc(real) && std::abs(real) < 0x1p63;
    return isWhole ? std::optional(std::int64_t(real)) : std::nullopt;
}

void ReadInteger(const Json& json, void* value, const Type& type) {
    const auto integer = WholeNumber(json, type);
    // An unsigned 64-bit type, whose Highest appears as a negative number, isn't checked, because
    // its Lowest isn't below its Highest. Numbers for enumerations aren't checked either, so one
    // without a name is accepted.
    const bool hasRange = type.Kind == Kinds::Integer && type.Lowest < type.Highest;
    if (!integer || (hasRange && (*integer < type.Lowest || *integer > type.Highest)))
        ThrowMisfit(json, type);
    type.SetInteger(value, *integer);
}

// Puts the member's name in front of an error, so that the whole path is read in the end.
template <class Read>
void At(std::string_view place, const Read& read) {
    try {
        read();
    } catch (const JsonError& error) {
        const std::string_view what = error.what();
        // The first call adds a colon, outer ones a dot: "true is no int" becomes "Amount: true is
        // no int" and then "3.Amount: true is no int".
        const bool isPath = what.find(": ") != std::string_view::npos;
        throw JsonError(std::string(place) + (isPath ? "." : ": ") + std::string(what));
    }
}

// Small records such as vectors may be written as a list of their first members' values.
void ReadMembersInOrder(const Json& json, void* record, const Type& type) {
    // A shorter list is fine: two values for three members leave the third as it was.
    if (json.size() > type.Members.size())
        ThrowMisfit(json, type);
    for (std::size_t index = 0; index < json.size(); ++index)
        ReadJson(json[index], type.Members[index].In(record), *type.Members[index].OfType());
}

void ReadRecord(const Json& json, void* record, const Type& type) {
    if (json.is_array())
        return ReadMembersInOrder(json, record, type);
    if (!json.is_object())
        ThrowMisfit(json, type);
    // Goes by the type's members, so names that the type doesn't know are passed over, and members
    // missing in the Json keep their values.
    for (const Member& member : type.Members)
        if (const auto field = json.find(member.Name); field != json.end())
            At(member.Name, [&] { ReadJson(*field, member.In(record), *member.OfType()); });
}

// Whoever walks through a list or a map of pointers expects something behind each of them.
bool IsLeftOut(const Json& element, const Type& type) {
    // A null for another kind of element still takes its place in the list: ReadJson returns at
    // once and leaves the element as it was made.
    return element.is_null() && (type.Kind == Kinds::Optional || type.ReadJson);
}

void ReadList(const Json& json, void* list, const Type& type) {
    if (!json.is_array())
        ThrowMisfit(json, type);
    if (type.Clear)
        type.Clear(list);
    // Without Append the list has a fixed size: of five elements for three places, the last two
    // are ignored, and fewer leave the rest as they were.
    const std::size_t count = type.Append ? json.size() : std::min(json.size(), type.Count(list));
    for (std::size_t index = 0; index < count; ++index) {
        if (IsLeftOut(json[index], *type.Element()))
            continue;
        // The index is that of the Json, which may be ahead of the list's own when nulls were left
        // out.
        At(std::to_string(index), [&] {
            ReadJson(json[index], type.Append ? type.Append(list) : type.At(list, index), *type.Element());
        });
    }
}

void ReadMap(const Json& json, void* map, const Type& type) {
    if (!json.is_object())
        ThrowMisfit(json, type);
    // Entries that the Json doesn't name are gone afterwards. A plain null doesn't come this far,
    // as ReadJson returns before.
    type.Clear(map);
    for (const auto& [text, element] : json.items()) {
        if (IsLeftOut(element, *type.Element()))
            continue;
        if (void* place = PlaceInMap(map, type, text)) // a key that a newer version wrote is left out
            At(text, [&] { ReadJson(element, place, *type.Element()); });
    }
}

bool IsKeyOf(const Type& map, std::string_view text) {
    bool isKey = false;
    // Tries the text on a key of its own, so the map itself isn't needed.
    map.WithNewKey([&](void* key) { isKey = ReadKey(text, key, *map.MapKey()); });
    return isKey;
}

// Builds the values of a text that isn't nested too deep: whoever walks through them needs stack for each
// level.
class BoundedParser : public nlohmann::detail::json_sax_dom_parser<Json> {
public:
    BoundedParser(Json& json, std::size_t mostMembers)
        : json_sax_dom_parser(json),
          _mostMembers(mostMembers) {}
    bool start_object(std::size_t size) {
        // Enter throws before the base class builds anything for the level that is too deep.
        Enter();
        return json_sax_dom_parser::start_object(size);
    }
    bool key(std::string& name) {
        // Counts names as they arrive, so a name that is repeated counts again.
        if (++_members.back() > _mostMembers)
            throw JsonError("a record has more than " + std::to_string(_mostMembers) + " members");
        return json_sax_dom_parser::key(name);
    }
    bool end_object() {
        _members.pop_back();
        return json_sax_dom_parser::end_object();
    }
    bool start_array(std::size_t size) {
        Enter();
        return json_sax_dom_parser::start_array(size);
    }
    bool end_array() {
        _members.pop_back();
        return json_sax_dom_parser::end_array();
    }

private:
    void Enter() {
        // Lists get an entry too, though nothing is counted in it, because the number of entries
        // is the depth.
        _members.push_back(0);
        if (_members.size() > DeepestJson)
            throw JsonError("the text is nested deeper than " + std::to_string(DeepestJson) + " levels");
    }
    const std::size_t _mostMembers;
    std::vector<std::size_t> _members; // so far, of each record and list around the current place
};

// Calls the visitor for a value and everything in it, each with its type: none for a member that its record
// doesn't have, or for a key that can't stand in its map.
using Place = std::vector<std::string>;
using Visitor = std::function<void(const Place& place, const Json& value, const Type* type)>;
// The place is one shared list that grows and shrinks along the way, so a visitor must copy what
// it wants to keep.
void Visit(const Json& json, const Type* type, Place& place, const Visitor& visitor) {
    while (type && type->Kind == Kinds::Optional)
        type = type->Element();
    visitor(place, json, type);
    // Nothing below an unknown part is visited, so a whole unknown record counts as one mistake.
    if (!type)
        return;
    const auto visitPart = [&](std::string name, const Json& part, const Type* partType) {
        place.push_back(std::move(name));
        Visit(part, partType, place, visitor);
        place.pop_back();
    };
    // A value whose shape doesn't match its type is visited but not entered. That includes records
    // written as lists.
    if (json.is_object() && type->Kind == Kinds::Record) {
        for (const auto& [name, part] : json.items()) {
            const Member* member = type->Find(name);
            visitPart(name, part, member ? member->OfType() : nullptr);
        }
    } else if (json.is_object() && type->Kind == Kinds::Map) {
        for (const auto& [key, part] : json.items())
            visitPart(key, part, IsKeyOf(*type, key) ? type->Element() : nullptr);
    } else if (json.is_array() && type->Kind == Kinds::List) {
        for (std::size_t index = 0; index < json.size(); ++index)
            visitPart(std::to_string(index), json[index], type->Element());
    }
}

}

std::vector<JsonMistake> UnknownMembers(const Json& json, const Type& type) {
    std::vector<JsonMistake> unknown;
    Place root;
    Visit(json, &type, root, [&](const Place& place, const Json&, const Type* valueType) {
        // The root comes with its type, so a value without one lies deeper and the place has a
        // last name.
        if (!valueType)
            unknown.push_back({place, place.back()});
    });
    return unknown;
}

std::vector<JsonMistake> MissingAssets(const Json& json, const Type& type) {
    std::vector<JsonMistake> missing;
    Place root;
    Visit(json, &type, root, [&](const Place& place, const Json& value, const Type* valueType) {
        // Concerns texts whose type can tell whether a name exists. An empty name stands for no
        // asset and isn't reported.
        if (!valueType || !valueType->Exists || !value.is_string())
            return;
        const auto name = value.get<std::string>();
        if (!name.empty() && !valueType->Exists(name))
            missing.push_back({place, name});
    });
    return missing;
}

// Returns where the element for this key is to be read, or null when the text is no key of the
// map.
void* PlaceInMap(void* map, const Type& type, std::string_view text) {
    void* place = nullptr;
    type.WithNewKey([&](void* key) {
        if (ReadKey(text, key, *type.MapKey()))
            place = type.Insert(map, key);
    });
    return place;
}

void WriteJson(const void* value, const Type& type, Json& json) {
    // In and At take pointers that aren't const, but here their results are merely read.
    void* const place = const_cast<void*>(value);
    switch (type.Kind) {
    case Kinds::Bool:
        json = *static_cast<const bool*>(value);
        break;
    case Kinds::Integer:
        // Such a type is unsigned with 64 bits: its greatest value, held as -1, is written as
        // 18446744073709551615.
        if (type.Lowest == 0 && type.Highest < 0)
            json = static_cast<std::uint64_t>(type.GetInteger(value));
        else
            json = type.GetInteger(value);
        break;
    case Kinds::Enumeration:
        json = type.GetInteger(value);
        break;
    case Kinds::Real: {
        // Widened to a double, 0.1f would be written as 0.10000000149011612; by way of the text it
        // becomes 0.1.
        double real = type.GetReal(value);
        if (type.IsSingle) { // the shortest text that gives the same float, not the double's seventeen digits
            char text[32];
            const auto end = std::to_chars(text, text + sizeof text, static_cast<float>(real)).ptr;
            std::from_chars(text, end, real);
        }
        json = real;
        break;
    }
    case Kinds::Text:
        json = *static_cast<const std::string*>(value);
        break;
    case Kinds::Record:
        json = Json::object();
        for (const Member& member : type.Members) {
            // References are left out of a record altogether, so that reading it back doesn't
            // touch them.
            if (member.OfType()->Kind == Kinds::Reference)
                continue;
            auto& fields = json.get_ref<Json::object_t&>();
            // Appends without the search for an equal name that the index operator makes, and so
            // relies on member names being distinct.
            fields.Container::emplace_back(std::string(member.Name), Json());
            WriteJson(member.In(place), *member.OfType(), fields.back().second);
        }
        break;
    case Kinds::List:
        json = Json::array();
        for (std::size_t index = 0; index < type.Count(value); ++index)
            WriteJson(type.At(place, index), *type.Element(), json.emplace_back());
        break;
    case Kinds::Map:
        json = Json::object();
        type.ForEach(value, [&](const void* key, const void* element) {
            WriteJson(element, *type.Element(), json[KeyText(key, *type.MapKey())]);
        });
        break;
    case Kinds::Optional:
        // Nothing marks the optional itself: its content stands in its place, or null.
        if (type.Count(value))
            WriteJson(type.At(place, 0), *type.Element(), json);
        else
            json = nullptr;
        break;
    case Kinds::Reference:
        json = nullptr;
        break;
    case Kinds::Custom:
        if (type.ToText)
            json = type.ToText(value);
        else
            type.WriteJson(value, json);
        break;
    }
}

void ReadJson(const Json& json, void* value, const Type& type) {
    // Null means that the value stays as it is. An optional is emptied by it instead, and a type
    // with its own ReadJson decides for itself.
    if (json.is_null() && type.Kind != Kinds::Optional && !type.ReadJson)
        return;
    switch (type.Kind) {
    case Kinds::Bool:
        if (!json.is_boolean())
            ThrowMisfit(json, type);
        *static_cast<bool*>(value) = json.get<bool>();
        break;
    case Kinds::Integer:
    case Kinds::Enumeration:
        ReadInteger(json, value, type);
        break;
    case Kinds::Real:
        if (!json.is_number())
            ThrowMisfit(json, type);
        type.SetReal(value, json.get<double>());
        break;
    case Kinds::Text:
        if (!json.is_string())
            ThrowMisfit(json, type);
        *static_cast<std::string*>(value) = json.get<std::string>();
        break;
    case Kinds::Record:
        ReadRecord(json, value, type);
        break;
    case Kinds::List:
        ReadList(json, value, type);
        break;
    case Kinds::Map:
        ReadMap(json, value, type);
        break;
    case Kinds::Optional:
        // Cleared first, so that members missing in the Json don't keep what the old content had.
        type.Clear(value);
        if (!json.is_null())
            ReadJson(json, type.Append(value), *type.Element());
        break;
    case Kinds::Reference:
        // Null was passed over above, so what WriteJson writes for a reference doesn't end here.
        throw JsonError("a reference to the scene can't be read here");
    case Kinds::Custom:
        // A custom type needs ReadJson or FromText; the latter is called without a test.
        if (type.ReadJson)
            type.ReadJson(value, json);
        else if (!json.is_string() || !type.FromText(value, json.get<std::string_view>()))
            ThrowMisfit(json, type);
        break;
    }
}

Json ParseJson(std::string_view text, std::size_t mostMembers) {
    try {
        Json json;
        BoundedParser parser(json, mostMembers);
        // The last two arguments refuse text after the value and allow comments in it.
        Json::sax_parse(text, &parser, nlohmann::detail::input_format_t::json, true, true);
        return json;
    } catch (const Json::exception& error) {
        // Callers need to catch one kind of error, whether the syntax or a value is at fault.
        throw JsonError(error.what());
    }
}

std::string WriteJsonText(const void* value, const Type& type) {
    Json json;
    WriteJson(value, type, json);
    // Indents by two, leaves characters beyond ASCII as they are, and replaces broken UTF-8 where
    // the default would throw.
    return json.dump(2, ' ', false, Json::error_handler_t::replace);
}

void ReadJsonText(std::string_view text, void* value, const Type& type) {
    // The whole text is parsed before the value is touched, so a mistake in syntax leaves it
    // unchanged.
    ReadJson(ParseJson(text), value, type);
}

}
