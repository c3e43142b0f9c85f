#pragma once

#include <cstdint>
#include <map>
#include <string>

namespace Tools {

// What the game was told about its currencies since it began.
struct PurseBook {
    struct Entry {
        std::int64_t Amount = 0;
        std::int64_t Refused = 0;
        int Count = 0; // of the changes that were made
    };
    // By currency and reason: {"energy", "BlackJack"}
    std::map<std::pair<std::string, std::string>, Entry> Entries;

    std::int64_t Sum(const std::string& currency) const;
};

}
