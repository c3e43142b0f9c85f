#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "markov/autobattle/AutoBattleRewardChain.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IMergerRewardsService.hpp"

namespace Features::AutoBattle {

// The bag into which everything goes that the battle brings, until the player leaves.
class AutoBattleRewardGiver final : public engine::Object {
public:
    // What a defeated monster or a torn blocker hides goes into the bag; none when it hides nothing.
    Rewards::SharedReward GiveFromChain();
    // All coins of the battle lie together.
    void AddCoins(std::int64_t coins);
    // Hands the bag to the saved queue, which pays it out at the table; once, whenever the game ends. What is
    // won afterwards belongs to the next bag.
    void GiveOutBag();
    // For a bag on whose way the game has ended.
    void FinishGiveOut();

private:
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<Markov::AutoBattleRewardChain> _autoBattleRewardChain;
    engine::Inject<Markov::AutoBattleRewardProcessData> _autoBattleRewardProcessData;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::IMergerRewardsService> _merger;
};

}
