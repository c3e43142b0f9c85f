#include "balance/ChestContainers.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "balance/PriceText.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "support/WholeGame.hpp"

using namespace Features::Shop;
using Balance::TableOf;
using Rewards::MainRewardType;

namespace {

// Among all that the game sells, at its own prices.
class StarterPack : public WholeGame {
protected:
    StarterPack() : WholeGame(Tables::OfTheGame) {}

    // What the shop's smallest packs ask for as many coins and as much energy. Boosters and the cards in
    // chests come on top.
    double Worth(MainRewardType kind, double amount) {
        for (const auto& [title, products] : Get<IShopDataService>().GetSections())
            if (products.front().RewardType == kind)
                return amount / PerDollar(products.front());
        return 0;
    }
    double PerDollar(const ShopSectionsData& product) {
        return double(Get<IShopBalanceService>().GetShopSectionProduct(product)->Value()) /
               Balance::PriceIn(Get<IShopDataService>().PriceOf(product.ProductId));
    }
    double Worth(const Rewards::SharedReward& reward) {
        double worth = 0;
        if (const auto* bundle = dynamic_cast<const Rewards::BundleReward*>(reward.get()))
            for (const Rewards::SharedReward& each : bundle->Rewards)
                worth += Worth(each);
        else if (const auto* chest = dynamic_cast<const Rewards::ChestReward*>(reward.get()))
            for (const MainRewardType kind : {MainRewardType::Money, MainRewardType::Energy})
                worth += Worth(kind, double(MostIn(chest->ChestType, kind)));
        else if (dynamic_cast<const Rewards::MoneyReward*>(reward.get()))
            worth = Worth(MainRewardType::Money, double(reward->Value()));
        else if (dynamic_cast<const Rewards::EnergyReward*>(reward.get()))
            worth = Worth(MainRewardType::Energy, double(reward->Value()));
        return worth;
    }
    std::int64_t MostIn(MainRewardType chest, MainRewardType kind) {
        const auto* amounts =
            TableOf<Balance::ChestRewardsSimplifiedContainer>(Get<Balance::IGlobalBalanceService>())
                .GetChestRewardData(chest, kind);
        std::int64_t most = amounts ? std::ranges::max(amounts->Values) : 0;
        Get<Rewards::IBiomeMultiplierService>().MultiplyChestRewards(kind, most);
        return most;
    }
    double WorthForADollar(const ShopProductsData& product) {
        const auto* seller = ProductSellers::Find(product.Placement);
        return Worth(seller->Reward(Game->Running().GetScope(), product.ID)) /
               Balance::PriceIn(product.Price);
    }
};

TEST_F(StarterPack, IsTheBestBuyInEachOfItsKingdoms) {
    GoToTheTable();
    const auto& products = Get<IShopDataService>().GetAllProducts();
    const auto& pack = *std::ranges::find(products, "starter", &ShopProductsData::ID);
    const auto& packs =
        TableOf<Features::Offers::OfferStarterPackDefinitionContainer>(Get<Balance::IGlobalBalanceService>());
    const auto& kingdoms = *packs.Get("Starter");
    for (int kingdom = kingdoms.StartLocationNumber; kingdom <= kingdoms.EndLocationNumber; ++kingdom) {
        Get<Features::Kingdom::IBiomeService>().SetupNewBiome(kingdom, {});
        for (const ShopProductsData& product : products)
            if (product.ID != pack.ID)
                EXPECT_GT(WorthForADollar(pack), WorthForADollar(product))
                    << product.ID << " in kingdom " << kingdom;
    }
}

using ShopCards = StarterPack;

TEST_F(ShopCards, PromiseNoMoreThanTheyGiveInAnyKingdom) {
    GoToTheTable();
    for (int kingdom = 1; kingdom <= 11; ++kingdom) {
        Get<Features::Kingdom::IBiomeService>().SetupNewBiome(kingdom, {});
        for (const auto& [title, cards] : Get<IShopDataService>().GetSections())
            for (const ShopSectionsData& card : cards) {
                const double more = card.AdditionalText.empty() ? 0 : std::stod(card.AdditionalText) / 100;
                EXPECT_GE(PerDollar(card), PerDollar(cards.front()) * (1 + more))
                    << card.ProductId << " in kingdom " << kingdom;
                for (const ShopSectionsData& other : cards)
                    EXPECT_FALSE(card.BestOffer && PerDollar(other) > PerDollar(card)) << other.ProductId;
            }
    }
}

}
