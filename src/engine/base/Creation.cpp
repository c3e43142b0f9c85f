/*
 * Keeps the running creations of a thread as a chain: the constructor becomes the innermost and
 * the destructor restores the one before, so they must end in reverse order.
 */
#include "engine/base/Creation.hpp"

namespace engine {

namespace {
thread_local Creation* innermost = nullptr;
}

Creation::Creation(Lifetime* lifetime, const void* memory, std::size_t size, Scope* scope,
                   std::string_view typeName)
    : OfLifetime(lifetime),
      InScope(scope),
      TypeName(typeName),
      _begin(static_cast<const std::byte*>(memory)),
      _end(_begin + size),
      _outer(innermost) {
    innermost = this;
}

Creation::~Creation() { innermost = _outer; }

const Creation* Creation::Around(const void* address) {
    const auto* byte = static_cast<const std::byte*>(address);
    // Only the innermost counts; its end lies outside, so 16 bytes from 100 take in 115 but not
    // 116.
    return innermost && byte >= innermost->_begin && byte < innermost->_end ? innermost : nullptr;
}

}
