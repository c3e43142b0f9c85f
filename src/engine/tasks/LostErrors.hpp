#pragma once

#include "engine/base/Event.hpp"

#include <exception>

namespace engine {

// Carries the error of each task that failed while nobody waited for it. The log has it already; a handler
// must not raise another one.
Event<const std::exception_ptr&>& LostErrors();

}
