/*
 * Looks up what hand values pay at a card level. Both lookups first settle on the nearest level in
 * the table, then compare exactly.
 */
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"

#include "balance/RowsBy.hpp"

namespace Features::BlackJack {

std::vector<ScoreRewardData> BlackJackScoreContainer::Get(int cardLevel) const {
    return Balance::RowsBy(Rows(), &ScoreRewardData::CardLevel,
                           NearestBy(&ScoreRewardData::CardLevel, cardLevel).CardLevel);
}

const ScoreRewardData* BlackJackScoreContainer::Get(int cardLevel, int score) const {
    const int level = NearestBy(&ScoreRewardData::CardLevel, cardLevel).CardLevel;
    for (const ScoreRewardData& row : Rows())
        if (row.CardLevel == level && row.Score == score)
            return &row;
    // The score has no such fallback: one without a row gives null.
    return nullptr;
}

}
