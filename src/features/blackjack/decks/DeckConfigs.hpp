#pragma once

#include "features/blackjack/cards/Card.hpp"

#include <vector>

namespace Features::BlackJack {

// A card of the game. Its number is how hands, rewards and views speak of it, so it never changes.
struct SingleCardConfigData {
    int Id = 0;
    CardType ColorType{};
    BlackJack::CardValueType CardValueType{};
    int Value = 0;
};
BOOST_DESCRIBE_STRUCT(SingleCardConfigData, (), (Id, ColorType, CardValueType, Value))

struct DeckSettingsConfig {
    static constexpr const char* FileName = "blackjack/Deck";

    std::vector<SingleCardConfigData> Cards;
};
BOOST_DESCRIBE_STRUCT(DeckSettingsConfig, (), (Cards))

struct PreparedDecksConfig {
    static constexpr const char* FileName = "blackjack/PreparedDeck";

    std::vector<std::vector<Card>> Hands;
};
BOOST_DESCRIBE_STRUCT(PreparedDecksConfig, (), (Hands))

// How many coins fly for a hand's value.
struct ScoreEffectReward {
    int Score = 0;
    int CoinsCount = 0;
};
BOOST_DESCRIBE_STRUCT(ScoreEffectReward, (), (Score, CoinsCount))

struct EffectRewardsConfig {
    static constexpr const char* FileName = "blackjack/EffectRewards";

    std::vector<ScoreEffectReward> ScoreEffectRewards;

    // 0 for a value that is not listed.
    int CoinsOf(int score) const {
        for (const ScoreEffectReward& reward : ScoreEffectRewards)
            if (reward.Score == score)
                return reward.CoinsCount;
        return 0;
    }
};
BOOST_DESCRIBE_STRUCT(EffectRewardsConfig, (), (ScoreEffectRewards))

struct ClicksConfig {
    static constexpr const char* FileName = "blackjack/Clicks";

    // So many seconds on the deck make it deal by itself.
    float PressTime = 0.5f;
};
BOOST_DESCRIBE_STRUCT(ClicksConfig, (), (PressTime))

}
