#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/boosters/BoosterService.hpp"

namespace Features::Boosters {

struct BigDealConfig {
    static constexpr const char* FileName = "boosters/BigDeal";

    // Stands on the bet button.
    engine::TemplateHandle DeckView;
};
BOOST_DESCRIBE_STRUCT(BigDealConfig, (), (DeckView))

// Higher bets.
class BigDealService final : public BoosterService {
public:
    BigDealService() : BoosterService(BoosterType::BigDeal) {}

private:
    void Begin(const Rewards::BoosterReward& reward) override;
    void End() override;

    engine::Config<BigDealConfig> _bigDealConfig;
    engine::Ref<engine::SceneObject> _deckView;
    engine::Inject<BlackJack::INextDeckStorage> _nextDeckStorage;
    engine::Inject<Balance::IGlobalBalanceService> _balance;
};

}
