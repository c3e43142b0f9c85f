#pragma once

#include "engine/config/Config.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/rewards/HandCoins.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"

namespace Features::BlackJack {

class BlackJackRewardsService final : public engine::Object, public IRewardsService {
public:
    std::optional<Rewards::ScoreRewardBase> GetScoreReward(int score) override;
    Rewards::SharedReward GetComboReward(int id1, int id2) override {
        const Combination* combination = _combinations->Find(id1, id2);
        return combination ? combination->Reward->Copy() : nullptr;
    }

private:
    const HandCoins _coins;
    engine::Config<EffectRewardsConfig> _effectRewardsConfig;
    engine::Inject<Combinations> _combinations;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
};

}
