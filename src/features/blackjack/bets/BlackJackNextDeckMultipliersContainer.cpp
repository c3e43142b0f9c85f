#include "features/blackjack/bets/BlackJackNextDeckMultipliersContainer.hpp"

#include <algorithm>
#include <stdexcept>

namespace Features::BlackJack {

BlackJackNextDeckMultipliersContainer::BlackJackNextDeckMultipliersContainer(const std::vector<Row>& rows) {
    if (rows.empty())
        throw std::invalid_argument("it offers no bet");
    for (const Row& row : rows)
        _tiers[row.Energy];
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
