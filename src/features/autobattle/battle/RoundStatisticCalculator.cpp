#include "features/autobattle/battle/RoundStatisticCalculator.hpp"

#include <numeric>

namespace Features::AutoBattle {

void RoundStatisticCalculator::Count(AutoBattleTurn& turn, int bet) const {
    turn.Combination = CombinationOf(turn.Cards);
    std::int64_t damage = 0;
    if (turn.Combination == CombinationAttackCardsType::ThreeCoins)
        turn.CoinsPerCard = Coins(_config->ValueOf(*turn.Combination), bet);
    else if (turn.Combination)
        damage = _config->ValueOf(*turn.Combination);
    else {
        turn.CoinsPerCard = Coins(_config->ValueOf(AutoBattleCardType::Coin), bet);
        for (const AutoBattleDealtCard& card : turn.Cards)
            if (card.Type != AutoBattleCardType::Coin)
                damage += _config->ValueOf(card.Type);
    }
    turn.AllDamage = std::max<std::int64_t>(0, damage * bet);
}

std::optional<CombinationAttackCardsType>
RoundStatisticCalculator::CombinationOf(const std::vector<AutoBattleDealtCard>& cards) {
    const bool isCombination =
        cards.size() == 3 && std::ranges::all_of(cards, [&](const AutoBattleDealtCard& card) {
            return card.Type == cards.front().Type;
        });
    return isCombination ? std::optional(CombinationAttackCardsType(cards.front().Type)) : std::nullopt;
}

int RoundStatisticCalculator::CountCoins(const AutoBattleTurn& turn) {
    if (turn.Combination)
        return turn.Combination == CombinationAttackCardsType::ThreeCoins ? 1 : 0;
    return int(std::ranges::count(turn.Cards, AutoBattleCardType::Coin, &AutoBattleDealtCard::Type));
}

std::int64_t RoundStatisticCalculator::Coins(int value, int bet) const {
    std::int64_t coins = std::int64_t(value) * bet;
    _biomeMultiplierService->MultiplyGameRewards(coins);
    return coins;
}

}
