#include "engine/scopes/Inject.hpp"

namespace engine {

void ThrowMadeOutsideScope(std::string_view service) {
    throw std::logic_error("An object that needs " + std::string(service) +
                           " was made without a scope: use Scope::Create");
}

}
