#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/offers/restore/InAppRestoreService.hpp"
#include "features/shop/purchases/ISaleService.hpp"

namespace Features::Offers {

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
    engine::Inject<Shop::ISaleService> _saleService;
};

}
