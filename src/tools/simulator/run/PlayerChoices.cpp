/*
 * Acts for the player through the game's own services: raises the bet, and turns a sum of dollars
 * into energy. Prices come from the shop as text, and what is bought goes straight into the
 * wallet.
 */
#include "tools/simulator/run/PlayerChoices.hpp"

#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "rewards/wallet/Wallet.hpp"

#include <ranges>

namespace Tools {

using Features::Shop::ShopSectionsData;

namespace {

// "$9.99"
double DollarsOf(const std::string& price) {
    // A price in any other form becomes infinite, so that no finite sum can pay for it.
    return price.starts_with('$') ? std::stod(price.substr(1)) : std::numeric_limits<double>::infinity();
}

void Buy(engine::Scope& game, const ShopSectionsData& product) {
    const auto reward = game.Get<Features::Shop::IShopBalanceService>().GetShopSectionProduct(product);
    game.Get<Rewards::Wallet>().Energy.Add(
        dynamic_cast<const Rewards::EnergyReward&>(*reward).Count,
        Foundation::MetaDataCreator::Create("Shop buy", product.ProductId));
}

}

void ChooseBet(engine::Scope& game, int highest) {
    auto& bets = game.Get<Features::BlackJack::INextDeckStorage>();
    // The multiplier is read anew before each try, so the loop ends with the first bet that is
    // taken. A bet that is already at the highest or above it stays.
    for (int bet = highest; bet > bets.GetMultiplierData().RewardMultiplier; --bet)
        bets.SetBetForSimulator(bet); // if it is offered
}

void BuyEnergy(engine::Scope& game, double dollars) {
    const auto& shop = game.Get<Features::Shop::IShopDataService>();
    // With 25 dollars and prices of 4.99 and 9.99, the greater is bought twice and the smaller
    // once. The 0.03 left over goes on to the next section.
    for (const auto& [section, products] : shop.GetSections())
        for (const ShopSectionsData& product : std::views::reverse(products)) // the greatest first
            if (const double price = DollarsOf(shop.PriceOf(product.ProductId));
                product.RewardType == Rewards::MainRewardType::Energy)
                for (; price <= dollars; dollars -= price)
                    Buy(game, product);
}

}
