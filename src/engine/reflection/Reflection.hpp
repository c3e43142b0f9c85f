/*
 * Builds the description of a C++ type through which its values are handled by address. TypeOf
 * runs Describe once for a type and keeps the result; Describe chooses one kind by testing traits
 * in a fixed order and fills in the function pointers that fit it. These are lambdas without
 * captures that cast the void pointer back to T. Nothing checks those casts, so a caller must pass
 * the address of a value of exactly the described type.
 */
#pragma once

#include "engine/base/Ref.hpp"
#include "engine/reflection/Describe.hpp"
#include "engine/reflection/Type.hpp"

#include <boost/describe/enumerators.hpp>
#include <boost/describe/members.hpp>
#include <boost/mp11/algorithm.hpp>

#include <array>
#include <limits>
#include <memory>

namespace engine {

// Specialise it for a type that is written as one text, such as a date:
//     static std::string ToText(const T&);  static bool FromText(T&, std::string_view);
// One that names an asset also tells whether it is there:  static bool Exists(std::string_view);
template <class T>
struct TextForm;
// Specialise it for a type that decides its own JSON, such as a family of classes behind one base:
//     static void Write(const T&, Json&);  static void Read(T&, const Json&);
template <class T>
struct JsonForm;

namespace detail {

// Holds only for types with a specialisation, because the general TextForm is declared but never
// defined.
template <class T>
concept HasTextForm = requires(const T& value) { TextForm<T>::ToText(value); };
template <class T>
concept HasJsonForm = requires(const T& value, Json& json) { JsonForm<T>::Write(value, json); };
template <class T>
concept IsMap = requires { typename T::mapped_type; };
// Matches containers with their elements in one block, such as std::vector and std::array. A
// std::string has the same members, so it is shut out by name.
template <class T>
concept IsList = requires(T& list) {
    list.data();
    list.size();
    typename T::value_type;
} && !std::same_as<T, std::string>;
// Tells a vector from a fixed array, which gets neither Clear nor Append.
template <class T>
concept IsGrowing = requires(T& list) { list.emplace_back(); };

// Lets std::optional and the two owning pointers be described alike, as one value or none. They
// differ only in how Fill makes a fresh default value.
template <class T>
struct Optional {
    static constexpr bool Is = false;
};
template <class T>
struct Optional<std::optional<T>> {
    static constexpr bool Is = true;
    using Element = T;
    static void Fill(std::optional<T>& value) { value.emplace(); }
};
template <class T>
struct Optional<std::unique_ptr<T>> {
    static constexpr bool Is = true;
    using Element = T;
    static void Fill(std::unique_ptr<T>& value) { value = std::make_unique<T>(); }
};
template <class T>
struct Optional<std::shared_ptr<T>> {
    static constexpr bool Is = true;
    using Element = T;
    static void Fill(std::shared_ptr<T>& value) { value = std::make_shared<T>(); }
};

template <class T>
struct Reference {
    static constexpr bool Is = false;
};
template <class T>
struct Reference<Ref<T>> {
    static constexpr bool Is = true;
    // The field is assigned before the answer is given: an object of another class casts to null,
    // so the field gets null and the result is false. A null target also assigns null, but counts
    // as success.
    static bool Set(void* field, Object* target) {
        T* object = dynamic_cast<T*>(target);
        *static_cast<Ref<T>*>(field) = object;
        return object || !target;
    }
};

template <class E>
std::span<const EnumValue> EnumValues() {
    using Enumerators = boost::describe::describe_enumerators<E>;
    // Static, because the returned span only points at the array. It is sized from the same list
    // that fills it, so the index can't run past its end.
    static const auto values = [] {
        std::array<EnumValue, boost::mp11::mp_size<Enumerators>::value> all;
        std::size_t index = 0;
        boost::mp11::mp_for_each<Enumerators>(
            [&](auto entry) { all[index++] = {entry.name, static_cast<std::int64_t>(entry.value)}; });
        return all;
    }();
    return values;
}

// Lists the described fields of any access, those of described base classes included. Each D
// carries its member pointer as a constant of its type, so the lambdas below need no capture and
// convert to plain function pointers.
template <class T>
std::span<const Member> MembersOf() {
    using namespace boost::describe;
    using Described = describe_members<T, mod_any_access | mod_inherited>;
    static const auto members = [] {
        std::array<Member, boost::mp11::mp_size<Described>::value> all;
        std::size_t index = 0;
        boost::mp11::mp_for_each<Described>([&]<class D>(D) {
            using Field = std::remove_cvref_t<decltype(std::declval<T&>().*D::pointer)>;
            // The field's type is given as a function to call later. Calling TypeOf here would,
            // for a record that holds a list of itself, enter the initialisation of the same
            // static a second time.
            all[index++] = {D::name, [] { return &TypeOf<Field>(); },
                            [](void* record) -> void* { return &(static_cast<T*>(record)->*D::pointer); }};
        });
        return all;
    }();
    return members;
}

template <class T>
void DescribeInteger(Type& type) {
    type.GetInteger = [](const void* value) {
        return static_cast<std::int64_t>(*static_cast<const T*>(value));
    };
    // Nothing is checked against the range: 300 set into an 8-bit unsigned integer becomes 44. An
    // unsigned 64-bit maximum travels as -1 and comes back whole.
    type.SetInteger = [](void* value, std::int64_t integer) {
        *static_cast<T*>(value) = static_cast<T>(integer);
    };
}

template <class T>
void DescribeList(Type& type) {
    type.Element = [] { return &TypeOf<typename T::value_type>(); };
    type.Count = [](const void* list) { return static_cast<const T*>(list)->size(); };
    // The index is not checked. The address lies in the container's own storage, so a later Append
    // to a vector may leave it dangling.
    type.At = [](void* list, std::size_t index) -> void* { return &(*static_cast<T*>(list))[index]; };
    if constexpr (IsGrowing<T>) {
        type.Clear = [](void* list) { static_cast<T*>(list)->clear(); };
        type.Append = [](void* list) -> void* { return &static_cast<T*>(list)->emplace_back(); };
    }
}

template <class T>
void DescribeMap(Type& type) {
    using Key = typename T::key_type;
    type.Element = [] { return &TypeOf<typename T::mapped_type>(); };
    type.MapKey = [] { return &TypeOf<Key>(); };
    type.Count = [](const void* map) { return static_cast<const T*>(map)->size(); };
    type.Clear = [](void* map) { static_cast<T*>(map)->clear(); };
    // A new key gets a default value; a key that is already there gives the address of its present
    // value, unchanged.
    type.Insert = [](void* map, const void* key) -> void* {
        return &(*static_cast<T*>(map))[*static_cast<const Key*>(key)];
    };
    type.ForEach = [](const void* map, const std::function<void(const void*, const void*)>& visit) {
        for (const auto& [key, value] : *static_cast<const T*>(map))
            visit(&key, &value);
    };
    // The key lives only during the call, so it has to be filled and inserted within the function
    // that is handed in.
    type.WithNewKey = [](const std::function<void(void*)>& use) {
        Key key{};
        use(&key);
    };
}

template <class T>
void DescribeOptional(Type& type) {
    type.Element = [] { return &TypeOf<typename Optional<T>::Element>(); };
    type.Count = [](const void* value) -> std::size_t { return *static_cast<const T*>(value) ? 1 : 0; };
    type.Clear = [](void* value) { static_cast<T*>(value)->reset(); };
    // Ask Count first: an empty value must not be dereferenced. The index is ignored.
    type.At = [](void* value, std::size_t) -> void* { return &**static_cast<T*>(value); };
    // Unlike Append on a list, this replaces a value that is already there with a fresh one.
    type.Append = [](void* value) -> void* {
        Optional<T>::Fill(*static_cast<T*>(value));
        return &**static_cast<T*>(value);
    };
}

// The first test that fits decides. A type with its own text or JSON form stays Custom whatever
// else it is, and bool stands before the integers because std::integral accepts it too. What fits
// nothing must be a described record, or the build stops.
template <class T>
Type Describe() {
    Type type{.Kind = Type::Kinds::Custom, .Name = TypeName<T>(), .Key = KeyOf<T>()};
    if constexpr (HasTextForm<T>) {
        type.ToText = [](const void* value) { return TextForm<T>::ToText(*static_cast<const T*>(value)); };
        type.FromText = [](void* value, std::string_view text) {
            return TextForm<T>::FromText(*static_cast<T*>(value), text);
        };
        // Stays null when the specialisation has no Exists, so callers must test the pointer.
        if constexpr (requires { TextForm<T>::Exists(""); })
            type.Exists = &TextForm<T>::Exists;
    } else if constexpr (HasJsonForm<T>) {
        type.WriteJson = [](const void* value, Json& json) {
            JsonForm<T>::Write(*static_cast<const T*>(value), json);
        };
        type.ReadJson = [](void* value, const Json& json) {
            JsonForm<T>::Read(*static_cast<T*>(value), json);
        };
    } else if constexpr (std::same_as<T, bool>) {
        type.Kind = Type::Kinds::Bool;
    } else if constexpr (std::integral<T>) {
        type.Kind = Type::Kinds::Integer;
        type.Lowest = static_cast<std::int64_t>(std::numeric_limits<T>::min());
        // For unsigned 64-bit types this is -1, the bits of their maximum, so it can't be compared
        // there as a signed number.
        type.Highest = static_cast<std::int64_t>(std::numeric_limits<T>::max());
        DescribeInteger<T>(type);
    } else if constexpr (std::floating_point<T>) {
        type.Kind = Type::Kinds::Real;
        type.IsSingle = std::same_as<T, float>;
        type.GetReal = [](const void* value) { return static_cast<double>(*static_cast<const T*>(value)); };
        type.SetReal = [](void* value, double real) { *static_cast<T*>(value) = static_cast<T>(real); };
    } else if constexpr (std::same_as<T, std::string>) {
        type.Kind = Type::Kinds::Text;
    } else if constexpr (std::is_enum_v<T>) {
        type.Kind = Type::Kinds::Enumeration;
        type.Values = EnumValues<T>();
        DescribeInteger<T>(type);
    } else if constexpr (Reference<T>::Is) {
        type.Kind = Type::Kinds::Reference;
        type.SetReference = &Reference<T>::Set;
    } else if constexpr (Optional<T>::Is) {
        type.Kind = Type::Kinds::Optional;
        DescribeOptional<T>(type);
    } else if constexpr (IsMap<T>) {
        type.Kind = Type::Kinds::Map;
        DescribeMap<T>(type);
    } else if constexpr (IsList<T>) {
        type.Kind = Type::Kinds::List;
        DescribeList<T>(type);
    } else {
        static_assert(boost::describe::has_describe_members<T>::value, "Describe the members of this record");
        type.Kind = Type::Kinds::Record;
        type.Members = MembersOf<T>();
    }
    return type;
}

}

template <class T>
const Type& TypeOf() {
    // Made at the first call, by one thread only, and at the same address from then on.
    static const Type type = detail::Describe<T>();
    return type;
}

// "Coins"; a number for a value without a name.
template <class E>
std::string NameOf(E value) {
    const auto name = TypeOf<E>().NameOf(static_cast<std::int64_t>(value));
    return name ? std::string(*name) : std::to_string(static_cast<std::int64_t>(value));
}
template <class E>
std::optional<E> ValueOf(std::string_view name) {
    const auto value = TypeOf<E>().ValueOf(name);
    return value ? std::optional(static_cast<E>(*value)) : std::nullopt;
}
// Names given through AddValue count as well, since NameOf searches them too.
template <class E>
bool IsDefined(E value) {
    return TypeOf<E>().NameOf(static_cast<std::int64_t>(value)).has_value();
}

}
