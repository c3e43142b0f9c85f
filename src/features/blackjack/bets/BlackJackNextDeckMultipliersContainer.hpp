#pragma once

#include "balance/TableContainer.hpp"
#include "engine/base/OrderedMap.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

namespace Features::BlackJack {

// The bets that are offered from each amount of energy on.
class BlackJackNextDeckMultipliersContainer final : public Foundation::GoogleSheetsDataContainer {
public:
    using Row = BlackJackNextDeckMultipliersData;
    using Tiers = engine::OrderedMap<int, std::vector<Row>>;

    static constexpr const char* TableName = "BlackJack.NextDeckMultipliers";
    static constexpr bool MayBeEmpty = false;

    explicit BlackJackNextDeckMultipliersContainer(std::vector<Row> rows);
    // By the energy that they need; the bets of each from the lowest to the highest.
    const Tiers& Get() const { return _tiers; }

private:
    Tiers _tiers;
};

}

namespace Foundation {
inline constexpr ColumnName nextDeckColumns[]{{"RewardMultiplier", "Reward_Multiplier"},
                                              {"FoldCardsMultiplier", "Fold_Cards_Multiplier"}};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::BlackJack::BlackJackNextDeckMultipliersData>{nextDeckColumns};
}
