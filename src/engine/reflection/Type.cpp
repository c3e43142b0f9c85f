#include "engine/reflection/Type.hpp"

#include <algorithm>

namespace engine {

const Member* Type::Find(std::string_view memberName) const {
    const auto place = std::ranges::find(Members, memberName, &Member::Name);
    return place == Members.end() ? nullptr : &*place;
}

std::optional<std::string_view> Type::NameOf(std::int64_t value) const {
    const auto place = std::ranges::find(Values, value, &EnumValue::Value);
    return place == Values.end() ? std::nullopt : std::optional(place->Name);
}

std::optional<std::int64_t> Type::ValueOf(std::string_view name) const {
    const auto place = std::ranges::find(Values, name, &EnumValue::Name);
    return place == Values.end() ? std::nullopt : std::optional(place->Value);
}

}
