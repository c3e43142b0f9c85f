/*
 * Stands in for the player's kingdom cards with a single number, the Level of the record. There
 * are no cards to list, and opening or resetting them does nothing.
 */
#pragma once

#include "engine/reflection/Type.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedCards final : public SimulatedService,
                             public Features::Progression::IKingdomAdvancementDataService {
public:
    using Type = Features::Progression::KingdomAdvancementCardType;
    using Cards = std::vector<Features::Progression::SharedCard>;

    using SimulatedService::SimulatedService;
    Cards KingdomAdvancementOrderedCards() const override { return {}; }
    const Cards& KingdomAdvancementCards(Type) const override { return _none; }
    // The type is ignored: all cards share one level, which FirstWeek sets from the WinCombo rows.
    int ClaimedLevel(Type) const override { return _player.Level; }
    // The amount passed in doesn't matter either, so reached and claimed levels can't differ.
    int ReachedLevel(Type, std::int64_t) const override { return _player.Level; }
    bool IsFirstOpen() const override { return true; }
    void SetIsFirstOpen(bool) override {}
    engine::Task<> Initialize() override { co_return; }
    engine::Task<> CheckCardsToOpen(std::int64_t) override { co_return; }
    engine::Task<> ForceReset() override { co_return; }
    int CountResets() const override { return 0; }

private:
    // Kept as a member because KingdomAdvancementCards returns a reference, which a temporary list
    // would leave dangling.
    const Cards _none;
};

}
