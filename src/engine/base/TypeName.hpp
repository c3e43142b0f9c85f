#pragma once

#include <string>
#include <string_view>
#include <typeindex>

namespace engine {

// "Features::Gifts::GiftService", known at compile time.
template <class T>
constexpr std::string_view FullTypeName() {
    constexpr std::string_view text = __PRETTY_FUNCTION__;
    constexpr auto begin = text.find("T = ") + 4;
    return text.substr(begin, text.size() - begin - 1);
}

// "GiftService"
constexpr std::string_view ShortName(std::string_view fullName) {
    const auto end = fullName.find('<');
    const auto colon = fullName.substr(0, end).rfind("::");
    return colon == std::string_view::npos ? fullName : fullName.substr(colon + 2);
}

template <class T>
constexpr std::string_view TypeName() {
    return ShortName(FullTypeName<T>());
}

// The name of the class that an object really is.
std::string FullTypeNameOf(std::type_index type);
template <class T>
std::string FullTypeNameOf(const T& object) {
    return FullTypeNameOf(std::type_index(typeid(object)));
}
template <class T>
std::string TypeNameOf(const T& object) {
    return std::string(ShortName(FullTypeNameOf(object)));
}

// One address for each type: a key that costs nothing to make or to compare.
using TypeKey = const void*;
template <class T>
inline constexpr char typeKeyPlace = 0;
template <class T>
constexpr TypeKey KeyOf() {
    return &typeKeyPlace<T>;
}

}
