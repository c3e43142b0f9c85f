#pragma once

#include "balance/TableContainer.hpp"

namespace Features::BlackJack {

// The coins of a hand's value, at a level of the card that raises them.
struct ScoreRewardData {
    int CardLevel = 0;
    int Score = 0;
    std::string Money; // as the reward factory reads it
};
BOOST_DESCRIBE_STRUCT(ScoreRewardData, (), (CardLevel, Score, Money))

class BlackJackScoreContainer final : public Balance::TableContainer<ScoreRewardData> {
public:
    static constexpr const char* TableName = "BlackJack.CardsCombinationsMoney";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    std::vector<ScoreRewardData> Get(int cardLevel) const;
    // None when this value pays nothing.
    const ScoreRewardData* Get(int cardLevel, int score) const;
};

}
