#include "features/blackjack/bets/BlackJackScoreContainer.hpp"

namespace Features::BlackJack {

std::vector<ScoreRewardData> BlackJackScoreContainer::Get(int cardLevel) const {
    std::vector<ScoreRewardData> rows;
    for (const ScoreRewardData& row : Rows())
        if (row.CardLevel == cardLevel)
            rows.push_back(row);
    return rows;
}

const ScoreRewardData* BlackJackScoreContainer::Get(int cardLevel, int score) const {
    for (const ScoreRewardData& row : Rows())
        if (row.CardLevel == cardLevel && row.Score == score)
            return &row;
    return nullptr;
}

}
