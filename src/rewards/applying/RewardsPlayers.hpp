/*
 * Declares the players that GlobalRewardsService owns and picks by reward class. They share the
 * ProcessReward interface and keep no reward between calls. What a player injects shows how it
 * pays: those with INextDeckStorage can scale the amount with the bet, the others pay the plain
 * value.
 */
#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

// One small class for each kind of reward that changes a balance.

class MoneyRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<Wallet> _wallet;
    // Asked only when useMultiplier is set; otherwise the reward's own value is paid.
    engine::Inject<Features::BlackJack::INextDeckStorage> _nextDeckStorage;
};

// Scales like money, but goes through the energy service instead of a wallet account, and skips
// amounts of 0.
class EnergyRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<Features::BlackJack::IEnergyService> _energyService;
    engine::Inject<Features::BlackJack::INextDeckStorage> _nextDeckStorage;
};

// Has no deck storage and so can't scale: a reward of 2 shields stays 2 at any bet.
class ShieldRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<IShieldsService> _shieldsService;
};

// Pays crowns, which ICountBuildingsService adds, and scales them with the bet.
class LevelRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<ICountBuildingsService> _countBuildingsService;
    engine::Inject<Features::BlackJack::INextDeckStorage> _nextDeckStorage;
};

// Hands over the whole reward instead of an amount, since the booster service needs more than a
// number. Of the metadata only the call id goes along.
class BoosterRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<Features::Boosters::IGlobalBoosterService> _globalBoosterService;
};

// Pays into the wallet's FoldCurrency with the plain value, whatever the bet.
class FoldRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    engine::Inject<Wallet> _wallet;
};

// Also while no event takes it: then the currency waits with what else the last event has left.
class EventRewardsPlayer final : public engine::Object, public IRewardsPlayer {
public:
    engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                 Foundation::MetaData metaData) override;

private:
    // Made for the same currency name that the wallet uses for events, and paid into only while
    // EventAccount gives null.
    Account _leftover{Wallet::EventCurrency};
    engine::Inject<Wallet> _wallet;
};

}
