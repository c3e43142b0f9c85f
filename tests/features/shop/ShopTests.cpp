#include "ShopGame.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "balance/PriceText.hpp"
#include "driver/DriveError.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/IShopService.hpp"
#include "features/shop/panel/ShopPanel.hpp"
#include "features/shop/panel/ShopProductCardView.hpp"

using namespace Features::Shop;

class Shop : public ShopGame {
protected:
    const ShopOffersData& TopOffer(std::size_t index = 0) {
        return Get<IShopDataService>().GetOffers().at(index);
    }
    static std::string TextOf(const ShopProductCardView& card, const char* part) {
        return card.Holder().Find(part)->Get<engine::Text>()->GetText();
    }
    std::string Available() { return Get<IShopService>().GetAvailableText(TopOffer()); }
    void BuyTopOffer() {
        OpenShop();
        Play("tap OfferView/Frame/BuyButton#1");
        Confirm();
        SeeResult();
    }
};

TEST_F(Shop, SellsATopOfferAsOftenAsItsPeriodAllows) {
    EXPECT_EQ(Available(), "2/2 Available");
    BuyTopOffer();
    EXPECT_GE(Coins(), 10'000 + 270'000); // and what is in the chest
    Restart(true);
    EXPECT_EQ(Available(), "1/2 Available");
    BuyTopOffer();
    Restart(false);
    EXPECT_EQ(Available(), "0/2 Available");
    OpenShop();
    EXPECT_THROW(Play("tap OfferView/Frame/BuyButton#1"), Driving::DriveError);
    Play("clock 2030-05-02 22:00:00");
    Run(3);
    EXPECT_EQ(Available(), "2/2 Available");
}

TEST_F(Shop, CountsATopOfferOnceThoughTheStoreNamesItAgain) {
    OpenShop();
    Play("tap OfferView/Frame/BuyButton#1");
    BuyUnheard();
    const auto open = *engine::Preferences::Get("OpenPurchases");
    Restart(true);
    EXPECT_EQ(Available(), "1/2 Available");
    EXPECT_EQ(OpenPurchases(), 0u);
    engine::Preferences::Set("OpenPurchases", open);
    Play("clock 2030-05-02 22:00:00"); // its next period
    Restart(true);
    EXPECT_EQ(Available(), "2/2 Available");
    BuyTopOffer();
    EXPECT_EQ(Available(), "1/2 Available");
}

TEST_F(Shop, CountsATopOfferInThePeriodInWhichThePlayerWasAsked) {
    OpenShop();
    Play("tap OfferView/Frame/BuyButton#1");
    Play("clock 2030-05-02 22:00:00"); // the next one has begun when he says yes
    Run(1);
    Confirm();
    SeeResult();
    EXPECT_GE(Coins(), 10'000 + 270'000);
    EXPECT_EQ(Available(), "2/2 Available");
}

TEST_F(Shop, ShowsTheCoinsWhenThePlayerTapsHisPurse) {
    Play("tap CommonPanel/Money");
    Run(1.5);
    const auto shop = Get<Ui::IPanelService>().GetOpenedPanel<ShopPanel>();
    ASSERT_TRUE(shop);
    EXPECT_NEAR(shop->ScrollRect->NormalizedPosition().y, 0, 1e-3);
    Play("tap ProductCard#9"); // the last one can be reached
    EXPECT_EQ(Play("text PurchaseConfirmation/Window/Price"), "$99.99");
}

TEST_F(Shop, BeginsAtItsTopAfterATapOnThePurseThatLedElsewhere) {
    Play("tap DeckView");
    Play("tap CommonPanel/Money");
    Play("tap BuildButton"); // the last one counts
    Run(12);
    Play("tap HomeButton");
    ComeToTable();
    OpenShop();
    const auto shop = Get<Ui::IPanelService>().GetOpenedPanel<ShopPanel>();
    ASSERT_TRUE(shop);
    EXPECT_NEAR(shop->ScrollRect->NormalizedPosition().y, 1, 1e-3);
}

TEST_F(Shop, SellsNothingWithoutAPrice) {
    Play("table Shop.ShopProducts coins_1,,Shop_Sections");
    Play("table Shop.ShopProducts energy_now,,BlackJack_MiniShop");
    Restart(false);
    OpenShop();
    EXPECT_THROW(Play("tap ProductCard#4"), Driving::DriveError);
    Get<Ui::IPanelService>().HidePanelForce(Global::PanelName::ShopPanel);
    Run(1);
    Play("panel BlackJackEnergyForProductPanel");
    Run(1);
    EXPECT_THROW(Play("tap TakeButton"), Driving::DriveError);
}

// As the player reads it.
TEST_F(Shop, PromisesWhatItsPricesGive) {
    const auto perDollar = [](const ShopProductCardView& card) {
        const std::string count = TextOf(card, "Count");
        const double unit = count.ends_with('M') ? 1'000'000 : count.ends_with('K') ? 1000 : 1;
        return std::stod(count) * unit / Balance::PriceIn(TextOf(card, "Price/Text"));
    };
    OpenShop();
    const auto all = Get<Ui::IPanelService>()
                         .GetOpenedPanel<ShopPanel>()
                         ->Holder()
                         .GetAllInChildren<ShopProductCardView>();
    std::span<ShopProductCardView* const> cards = all;
    for (const auto& [title, products] : Get<IShopDataService>().GetSections()) {
        const auto shelf = cards.first(products.size());
        cards = cards.subspan(products.size());
        const double usual = perDollar(*shelf.front());
        for (const ShopProductCardView* card : shelf) {
            const bool isBest = std::ranges::all_of(
                shelf, [&](const auto* other) { return perDollar(*other) <= perDollar(*card); });
            EXPECT_EQ(card->Holder().Find("BestOffer")->IsActiveItself(), isBest) << title;
            const double promised = card == shelf.front() ? 0 : std::stod(TextOf(*card, "Sticker/Text"));
            EXPECT_EQ(promised, std::floor((perDollar(*card) / usual - 1) * 100)) << title;
        }
    }
}
