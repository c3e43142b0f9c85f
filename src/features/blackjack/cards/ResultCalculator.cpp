#include "features/blackjack/cards/ResultCalculator.hpp"

#include <algorithm>
#include <set>

namespace Features::BlackJack {

int ResultCalculator::GetResult(const std::vector<CardValue>& values) {
    std::set<int> totals{0};
    for (const CardValue& card : values) {
        std::set<int> next;
        for (const int total : totals) {
            next.insert(total + card.MainValue);
            if (card.AdditionalValue != 0)
                next.insert(total + card.AdditionalValue);
        }
        totals = std::move(next);
    }
    const auto passing = totals.upper_bound(MaxResult);
    return passing == totals.begin() ? *passing : *std::prev(passing);
}

}
