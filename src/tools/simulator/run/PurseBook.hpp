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
    // Of all reasons that brought some, or that took some. What a simulation begins with counts as neither.
    std::int64_t Won(const std::string& currency) const;
    std::int64_t Spent(const std::string& currency) const;

private:
    std::unordered_set<std::string> _latest;
    std::deque<std::string> _order;
};

}
