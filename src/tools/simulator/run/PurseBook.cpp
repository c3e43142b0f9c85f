#include "tools/simulator/run/PurseBook.hpp"

#include <algorithm>

namespace Tools {

namespace {

bool IsFor(const std::pair<std::string, std::string>& key, const std::string& currency) {
    return key.first == currency && key.second != "Game Simulator Set";
}

}

bool PurseBook::IsNew(const std::string& call) {
    constexpr std::size_t kept = 500; // as many as the server keeps
    if (!_latest.insert(call).second)
        return false;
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

std::int64_t PurseBook::Won(const std::string& currency) const {
    std::int64_t won = 0;
    for (const auto& [key, entry] : Entries)
        if (IsFor(key, currency))
            won += std::max<std::int64_t>(entry.Amount, 0);
    return won;
}

std::int64_t PurseBook::Spent(const std::string& currency) const {
    std::int64_t spent = 0;
    for (const auto& [key, entry] : Entries)
        if (IsFor(key, currency))
            spent -= std::min<std::int64_t>(entry.Amount, 0);
    return spent;
}

}
