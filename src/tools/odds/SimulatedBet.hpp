/*
 * Answers the questions about the bet from the player's record, so a changed Bet counts from the
 * next call on. Sprites and colours come back empty.
 */
#pragma once

#include "features/blackjack/IDeckLevelsService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedBet final : public SimulatedService, public Features::BlackJack::IDeckLevelsService {
public:
    using SimulatedService::SimulatedService;
    // Multiplied in 64 bits: 300 at bet 5 gives 1500.
    std::int64_t GetMultipliedValue(std::int64_t val) const override { return val * _player.Bet; }
    std::int64_t GetMultiplier() const override { return _player.Bet; }
    // A bet of 1 is the plain game, in which multiplied values stay as they are.
    bool IsDefaultMultiplier() const override { return _player.Bet == 1; }
    int GetFoldCardsMultiplier() const override { return _player.Bet; }
    engine::SpriteHandle GetNextDeckSprite(bool) const override { return {}; }
    engine::Color GetNextButtonColor(bool) const override { return {}; }
};

}
