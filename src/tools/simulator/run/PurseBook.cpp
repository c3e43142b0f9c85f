/*
 * Adds up what the wallet answers have changed, and remembers the latest call ids so that a
 * repeated call can be told from a new one.
 */
#include "tools/simulator/run/PurseBook.hpp"

namespace Tools {

bool PurseBook::IsNew(const std::string& call) {
    constexpr std::size_t kept = 500; // as many as the server keeps
    if (!_latest.insert(call).second)
        return false;
    // Holds the same ids as the set, in order of arrival: the 501st pushes out the first. Asking
    // again doesn't renew an id.
    _order.push_back(call);
    if (_order.size() > kept) {
        _latest.erase(_order.front());
        _order.pop_front();
    }
    return true;
}

std::int64_t PurseBook::Sum(const std::string& currency) const {
    std::int64_t sum = 0;
    for (const auto& [key, entry] : Entries)
        if (key.first == currency)
            sum += entry.Amount;
    return sum;
}

std::map<std::string, std::map<std::string, std::int64_t>> PurseBook::Since(const PurseBook& earlier) const {
    std::map<std::string, std::map<std::string, std::int64_t>> changes;
    for (const auto& [key, entry] : Entries) {
        const auto before = earlier.Entries.find(key);
        const auto& [currency, reason] = key;
        // "Chest:12" and "Chest:7" both add to "Chest"; a reason without a colon is kept whole. A
        // key that the earlier page lacks counts from 0.
        changes[currency][reason.substr(0, reason.find(':'))] +=
            entry.Amount - (before == earlier.Entries.end() ? 0 : before->second.Amount);
    }
    return changes;
}

}
