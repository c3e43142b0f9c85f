/*
 * Demangles a runtime type name through the C++ ABI, falling back on the raw name when that fails.
 */
#include "engine/base/TypeName.hpp"

#include <cstdlib>
#include <cxxabi.h>
#include <memory>

namespace engine {

std::string FullTypeNameOf(std::type_index type) {
    int status = 0;
    const std::unique_ptr<char, decltype(&std::free)> name(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, &status), &std::free);
    return status == 0 ? name.get() : type.name();
}

}
