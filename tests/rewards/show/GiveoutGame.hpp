#pragma once

#include "blackjack/TableGame.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "support/NumberFromOutside.hpp"

// The game at its table, with rewards to give out.
class GiveoutGame : public TableGame {
protected:
    using Balances = std::map<std::string, std::int64_t>;

    Rewards::IGiveoutRewardsService& Giveout() { return Get<Rewards::IGiveoutRewardsService>(); }
    template <class Reward>
    static Rewards::SharedReward Of(int amount) {
        return std::make_shared<Reward>(amount);
    }
    // A chest that holds 3 coins and 2 energy.
    static Rewards::SharedReward Chest() {
        auto chest = std::make_shared<Rewards::ChestReward>();
        chest->ChestType = Rewards::MainRewardType::Red_chest;
        chest->rewards = {Of<Rewards::MoneyReward>(3), Of<Rewards::EnergyReward>(2)};
        return chest;
    }
    static Rewards::RewardsList AllKinds() {
        using namespace Rewards;
        auto bundle = std::make_shared<BundleReward>();
        bundle->Rewards = {Of<MoneyReward>(1), Of<EnergyReward>(2)};
        return {Of<MoneyReward>(10), Of<BlackJackReward>(100), Of<EnergyReward>(20), Chest(),
                Of<CrownReward>(3),  Of<FoldReward>(4),        std::move(bundle)};
    }
    static Balances SumOfAllKinds() {
        return {{"money", 114}, {"energy", 24}, {"crown", 3}, {"fold_currency", 4}};
    }
    Balances StoredBalances() {
        Balances balances;
        for (const auto& [key, sum] : SumOfAllKinds())
            balances[key] = Stored(key);
        return balances;
    }
};
