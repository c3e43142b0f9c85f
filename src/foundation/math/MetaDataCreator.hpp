#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <variant>

namespace Rewards {
class RewardBase;
}

namespace Foundation {

// Why a currency changed: the source, such as "Shop", and a detail, which keeps its kind on the way to the
// server.
struct MetaData {
    using Detail = std::variant<std::monostate, std::string, std::int64_t, float,
                                std::shared_ptr<const Rewards::RewardBase>>;
    std::string Source;
    Detail Value;
};

struct MetaDataCreator {
    static MetaData Create(std::string key, MetaData::Detail val = {}) {
        return {std::move(key), std::move(val)};
    }
};

}
