#pragma once

#include "engine/reflection/Json.hpp"

#include <fmt/format.h>

namespace BackEnd {

// What a call holds that stores an object. The value is JSON already, and may be large.
inline std::string StoragePayload(const std::string& collection, const std::string& key,
                                  const std::string& value) {
    return fmt::format(R"({{"collection": {}, "key": {}, "value": {}}})", engine::Json(collection).dump(),
                       engine::Json(key).dump(), value);
}

}
