#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "features/shop/restore/InAppRestoreService.hpp"

namespace Features::Shop {

// Gives restored purchases in one window, once.
class BlackJackRestoredScenario final : public engine::Object,
                                        public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit BlackJackRestoredScenario(std::vector<RestoredPurchase> purchases)
        : _purchases(std::move(purchases)) {}
    bool CanBePlayed() override { return !_purchases.empty(); }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    std::vector<RestoredPurchase> _purchases;
    engine::Inject<ISaleService> _saleService;
};

}
