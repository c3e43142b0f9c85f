#pragma once

#include "engine/reflection/Reflection.hpp"

#include <gtest/gtest.h>

// Lets failed tests name the values of enumerations, instead of showing their bytes. Every test is compiled
// with it: GoogleTest looks for printers in the namespace of each type only.
template <class E>
    requires std::is_enum_v<E> && boost::describe::has_describe_enumerators<E>::value
class testing::internal::UniversalPrinter<E> {
public:
    static void Print(const E& value, std::ostream* out) { *out << engine::NameOf(value); }
};
