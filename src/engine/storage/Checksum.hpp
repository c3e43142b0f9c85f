#pragma once

#include <cstdint>
#include <string_view>

namespace engine {

// Tells damaged bytes from what was written, on every machine in the same way. It is no protection against
// people. A long content can be added in parts, each with the checksum of those before it.
constexpr std::uint64_t Checksum(std::string_view bytes, std::uint64_t before = 0xcbf29ce484222325) {
    for (const char byte : bytes)
        before = (before ^ static_cast<unsigned char>(byte)) * 0x100000001b3;
    return before;
}

}
