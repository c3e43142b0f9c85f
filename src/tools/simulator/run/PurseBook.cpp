#include "tools/simulator/run/PurseBook.hpp"

namespace Tools {

std::int64_t PurseBook::Sum(const std::string& currency) const {
    std::int64_t sum = 0;
    for (const auto& [key, entry] : Entries)
        if (key.first == currency)
            sum += entry.Amount;
    return sum;
}

}
