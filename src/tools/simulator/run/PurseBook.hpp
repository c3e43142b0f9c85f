#pragma once

#include <cstdint>
#include <deque>
#include <map>
#include <string>
#include <unordered_set>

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
    // False for a call that is counted already. Only the latest ones can be asked for again.
    bool IsNew(const std::string& call);

    std::int64_t Sum(const std::string& currency) const;
    // What has changed since an earlier page, by currency and then by its source: all chests are one.
    std::map<std::string, std::map<std::string, std::int64_t>> Since(const PurseBook& earlier) const;

private:
    std::unordered_set<std::string> _latest;
    std::deque<std::string> _order;
};

}
