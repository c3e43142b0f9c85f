#pragma once

#include "engine/base/TypeName.hpp"

#include <cstdint>
#include <string_view>

namespace Foundation {

// Turns a name into the number under which panels and configurations are known. The numbers stand in stored
// data, so the way to them can never change.
struct IndexGenerator {
    // The name is taken letter by letter, with the codes of its letters; it has no others than those of
    // ASCII.
    static constexpr std::int32_t GenerateIndex(std::string_view data) {
        if (data.empty())
            return 0;
        const auto code = [](char letter) {
            const auto value = std::uint32_t(static_cast<unsigned char>(letter));
            return value | value << 16;
        };
        std::uint32_t hash = code(data[0]) + std::uint32_t(data.size());
        for (std::uint32_t index = 0; index < data.size(); ++index) {
            const std::uint32_t letter = code(data[index]);
            hash += ((letter * index * index) ^ 0x99AA03u) + letter * index + index * 101161u + 303483u;
        }
        return std::int32_t(hash);
    }
    template <class T>
    static constexpr std::int32_t GetIndexForType() {
        return GenerateIndex(engine::TypeName<T>());
    }
};

}
