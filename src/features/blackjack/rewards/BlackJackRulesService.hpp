#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"

namespace Features::BlackJack {

class BlackJackRulesService final : public engine::Object, public IBlackJackRulesService {
public:
    std::int64_t GetReward(int score) const override;

private:
    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
};

}
