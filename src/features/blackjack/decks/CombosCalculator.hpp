#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/decks/Combinations.hpp"

#include <array>
#include <map>

namespace Features::BlackJack {

class CombosCalculator final : public engine::Object, public ICombosCalculator {
public:
    CombosCalculator();

    void Initialize() override;
    std::vector<Card> GetDouble(CardValueType cardValueType) override;
    std::vector<Card> GetCombo(int targetValue, int length, int countEventsCard) override;

private:
    static constexpr int MinLength = 2, MaxLength = 4;

    // Places in the deck, ascending; the unused ones at the end are 0.
    using Combo = std::array<std::uint8_t, MaxLength>;
    // Those with the most event cards come first, so the ones that hold enough of them stand together.
    struct Combos {
        std::vector<Combo> All;
        std::array<std::size_t, MaxLength + 1> CountWithEventCards{}; // by the least number of event cards
    };

    void FillCombosFor(int length);
    void Collect(Combo combo, int length, int count, int firstPlace, int total);
    bool BeginsWithPair(const Combo& combo) const;
    void SortByEventCards(Combos& combos, int length) const;
    const Combos* Find(int targetValue, int length) const;
    std::vector<Card> Pick(const Combos& combos, int length, int countEventsCard) const;

    std::vector<Card> _deck;
    std::map<std::pair<int, int>, Combos> _combos; // by length and total
    engine::Inject<Combinations> _pairs;
};

}
