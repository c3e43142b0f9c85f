#pragma once

#include "engine/base/Event.hpp"
#include "engine/reflection/Describe.hpp"

#include <optional>

namespace Features::BlackJack {

class BlackJackNextDeckMultipliersContainer;

// One bet, and from how much energy on it is offered.
struct BlackJackNextDeckMultipliersData {
    int Energy = 0;
    int RewardMultiplier = 1;
    int FoldCardsMultiplier = 1;
    bool operator==(const BlackJackNextDeckMultipliersData&) const = default;
};
BOOST_DESCRIBE_STRUCT(BlackJackNextDeckMultipliersData, (), (Energy, RewardMultiplier, FoldCardsMultiplier))

// The player's bet: what a draw costs in energy and by how much it multiplies the coins.
class INextDeckStorage {
public:
    virtual ~INextDeckStorage() = default;
    // After the highest bet comes the lowest.
    virtual void IncrementNextDeck() = 0;
    // The lowest bet.
    virtual int MinimumEnergy() const = 0;
    // The first that more energy would offer; none while there are several to choose from.
    virtual std::optional<BlackJackNextDeckMultipliersData> BetToCome() const = 0;
    // Lowers the bet until the energy can pay it.
    virtual void DecrementNextDeck() = 0;
    // Offers the bets that fit the energy of now.
    virtual void UpdateAvailableMultipliers() = 0;
    // Plays by another table of bets until ResetLimiters. The container must live until then.
    virtual void ChangeLimiters(const BlackJackNextDeckMultipliersContainer& deckMultipliersContainer) = 0;
    // A bet that is no longer offered falls to the next lower one.
    virtual void ResetLimiters() = 0;
    virtual void Initialize() = 0;
    virtual const BlackJackNextDeckMultipliersData& GetMultiplierData() const = 0;
    virtual engine::Event<>& OnDeckMultiplierChanged() = 0;
    virtual bool NeedToShowMaxBetView() const = 0;
    virtual void SetMultiplierToDefault() = 0;
    virtual void SetBetForSimulator(int configStartBet) = 0;
};

}
