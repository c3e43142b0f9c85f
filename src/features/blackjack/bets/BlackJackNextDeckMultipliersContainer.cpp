#include "features/blackjack/bets/BlackJackNextDeckMultipliersContainer.hpp"

#include <algorithm>

namespace Features::BlackJack {

BlackJackNextDeckMultipliersContainer::BlackJackNextDeckMultipliersContainer(std::vector<Row> rows) {
    for (Row& row : rows) {
        row.RewardMultiplier = std::max(row.RewardMultiplier, 1); // no hand can be dealt for nothing
        _tiers[row.Energy];
    }
    // A tier also offers what the tiers before it offer.
    std::vector<Row> offered;
    for (auto& [energy, tier] : _tiers) {
        for (const Row& row : rows)
            if (row.Energy == energy && std::ranges::find(offered, row) == offered.end())
                offered.push_back(row);
        tier = offered;
        std::ranges::stable_sort(tier, {}, &Row::Energy);
    }
}

}
