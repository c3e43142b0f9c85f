#pragma once

#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/rewards/HandCoins.hpp"

namespace Features::BlackJack {

class BlackJackRulesService final : public engine::Object, public IBlackJackRulesService {
public:
    // The plain coins: what a booster adds shows in the hand.
    std::int64_t GetReward(int score) const override;

private:
    const HandCoins _coins;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
};

}
