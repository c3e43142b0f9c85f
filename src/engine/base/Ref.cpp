/*
 * Builds and throws the error for using a Ref whose object is missing or destroyed.
 */
#include "engine/base/Ref.hpp"

#include <string>

namespace engine {

GoneError::GoneError(std::string_view typeName)
    : std::runtime_error(std::string(typeName) + " was used, but it is missing or was destroyed") {}

void ThrowGone(std::string_view typeName) { throw GoneError(typeName); }

}
