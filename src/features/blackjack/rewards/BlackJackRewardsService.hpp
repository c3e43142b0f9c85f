#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/blackjack/decks/ComboRewards.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::BlackJack {

// Knows the coins of each hand at the level that the player has reached.
class HandCoins final : public engine::Object {
public:
    // New at each call; none when the value pays nothing.
    std::shared_ptr<Rewards::MoneyReward> Find(int score) const;

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

class BlackJackRewardsService final : public engine::Object, public IRewardsService {
public:
    std::optional<Rewards::ScoreRewardBase> GetScoreReward(int score) override;
    Rewards::SharedReward GetComboReward(int id1, int id2) override {
        return _comboRewards->GetCombo(id1, id2);
    }

private:
    std::int64_t WithBooster(std::int64_t money) const;

    const HandCoins _coins;
    engine::Config<EffectRewardsConfig> _effectRewardsConfig;
    engine::Inject<ComboRewards> _comboRewards;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
};

class BlackJackRulesService final : public engine::Object, public IBlackJackRulesService {
public:
    // The plain coins: what a booster adds shows in the hand.
    std::int64_t GetReward(int score) const override;

private:
    const HandCoins _coins;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
};

}
