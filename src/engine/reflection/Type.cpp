/*
 * Looks up record members by name, and enumeration values by name or number. Both value lookups
 * share one search, which tries the type's described values first and then one program-wide list
 * that AddValue extends.
 */
#include "engine/reflection/Type.hpp"

#include <algorithm>
#include <vector>

namespace engine {

namespace {

struct AddedValue {
    TypeKey Enumeration;
    EnumValue Value;
};

std::vector<AddedValue>& AddedValues() {
    static std::vector<AddedValue> values;
    return values;
}

// The member pointer picks the field to compare. A result from the added values is valid only
// until the next AddValue, so callers copy from it at once.
template <class Sought>
const EnumValue* FindValue(const Type& type, const Sought& sought, Sought EnumValue::*field) {
    if (const auto place = std::ranges::find(type.Values, sought, field); place != type.Values.end())
        return &*place;
    for (const auto& [enumeration, value] : AddedValues())
        if (enumeration == type.Key && value.*field == sought)
            return &value;
    return nullptr;
}

}

// A number that has a name keeps it. The new name is held as a view, so its text must outlive the
// list.
void AddValue(const Type& enumeration, EnumValue value) {
    if (!enumeration.NameOf(value.Value))
        AddedValues().push_back({enumeration.Key, value});
}

const Member* Type::Find(std::string_view memberName) const {
    const auto place = std::ranges::find(Members, memberName, &Member::Name);
    return place == Members.end() ? nullptr : &*place;
}

std::optional<std::string_view> Type::NameOf(std::int64_t value) const {
    const EnumValue* found = FindValue(*this, value, &EnumValue::Value);
    return found ? std::optional(found->Name) : std::nullopt;
}

std::optional<std::int64_t> Type::ValueOf(std::string_view name) const {
    const EnumValue* found = FindValue(*this, name, &EnumValue::Name);
    return found ? std::optional(found->Value) : std::nullopt;
}

}
