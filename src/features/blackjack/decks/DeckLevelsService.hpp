#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

namespace Features::BlackJack {

// How the bet button looks, below the highest bet and at it.
struct DecksLevelsConfig {
    static constexpr const char* FileName = "blackjack/DecksLevels";

    engine::SpriteHandle DeckNextSprite, DeckNextMaxSprite;
    engine::Color NextDeckMultiplierTextColor, NextDeckMaxMultiplierTextColor;
};
BOOST_DESCRIBE_STRUCT(DecksLevelsConfig, (),
                      (DeckNextSprite, DeckNextMaxSprite, NextDeckMultiplierTextColor,
                       NextDeckMaxMultiplierTextColor))

class DeckLevelsService final : public engine::Object, public IDeckLevelsService {
public:
    std::int64_t GetMultipliedValue(std::int64_t val) const override { return val * GetMultiplier(); }
    std::int64_t GetMultiplier() const override {
        return _nextDeckStorage->GetMultiplierData().RewardMultiplier;
    }
    bool IsDefaultMultiplier() const override { return GetMultiplier() == 1; }
    int GetFoldCardsMultiplier() const override {
        return _nextDeckStorage->GetMultiplierData().FoldCardsMultiplier;
    }
    engine::SpriteHandle GetNextDeckSprite(bool isMaxLevel) const override {
        return isMaxLevel ? _config->DeckNextMaxSprite : _config->DeckNextSprite;
    }
    engine::Color GetNextButtonColor(bool isMaxLevel) const override {
        return isMaxLevel ? _config->NextDeckMaxMultiplierTextColor : _config->NextDeckMultiplierTextColor;
    }

private:
    engine::Config<DecksLevelsConfig> _config;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
