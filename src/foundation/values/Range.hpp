#pragma once

#include <cstdint>
#include <optional>

namespace Foundation {

// From one amount to another. A missing end is open.
struct Range {
    std::optional<std::int64_t> Start, End;
    bool operator==(const Range&) const = default;
};

}
