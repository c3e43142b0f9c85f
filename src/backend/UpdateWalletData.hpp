#pragma once

#include "foundation/values/MetaDataCreator.hpp"

#include <map>

namespace BackEnd {

// Changes of the player's currencies that the server makes together, with the reason of each.
class UpdateWalletData {
public:
    // A key that is in it already is refused; of several reasons with one source the first stays.
    void Add(const std::string& key, std::int64_t count, const Foundation::MetaData& meta);
    std::string ToJson() const;

private:
    std::map<std::string, std::int64_t> _changeset;
    std::map<std::string, std::string> _metadata; // to JSON
};

}
