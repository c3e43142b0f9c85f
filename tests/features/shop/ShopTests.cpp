#include "ShopGame.hpp"

#include "driver/DriveError.hpp"
#include "features/shop/IInAppService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/IShopService.hpp"
#include "features/shop/panel/ShopPanel.hpp"

using namespace Features::Shop;
using testing::HasSubstr;

class Shop : public ShopGame {
protected:
    const ShopOffersData& TopOffer(std::size_t index = 0) {
        return Get<IShopDataService>().GetOffers().at(index);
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

TEST_F(Shop, SellsNothingToAFingerThatTapsOn) {
    OpenShop();
    Play("tap OfferView/Frame/BuyButton");
    Play("until PurchaseConfirmation 1");
    const engine::SceneObject& question =
        Driving::Driver(*Game).Find("PurchaseConfirmation/Window/BuyButton");
    const auto& buy = *question.Get<engine::Button>();
    for (int tap = 0; tap < 8; ++tap) {
        Play("again");
        Run(0.45);
        EXPECT_FALSE(buy.CanBeTapped()) << tap;
    }
    Run(0.3);
    EXPECT_TRUE(buy.CanBeTapped());
}

TEST_F(Shop, HearsATapOnBuyAsSoonAsItLooksAwake) {
    const auto ask = [this] {
        Get<IInAppService>().BuyProduct("coins_1");
        Play("until PurchaseConfirmation 1");
        const auto& question = Driving::Driver(*Game).Find("PurchaseConfirmation/Window/BuyButton");
        return engine::Ref(question.Get<engine::Button>());
    };
    const engine::Vector2 place = Game->GetCamera().WorldToScreen(ask()->GetTransform().Position());
    Refuse();
    Play("tap InAppResultPanel/Window/OkButton");
    Run(0.5);
    Game->GetInput().Press(place);
    Run(0.1);
    Game->GetInput().Release();
    const auto buy = ask(); // under the finger
    for (int look = 0; !buy->CanBeTapped() && look < 50; ++look)
        Run(0.05);
    Play("again");
    Run(0.5);
    EXPECT_FALSE(buy) << "it is answered";
}

TEST_F(Shop, SaysOfACardWhatItsTableSays) {
    Server.Line().Server.SetTable("Shop.ShopSections",
                                  "ID,RewardType,ProductId,BestOffer,AdditionalText,ScaleCoefficent\n"
                                  "Coins,Money,coins_1,true,New!,1\nCoins,Money,coins_2,,,9");
    Restart(false);
    OpenShop();
    EXPECT_EQ(Play("text ProductCard/Sticker/Text"), "New!");
    const std::string cards = Play("tree ShopPanel");
    EXPECT_THAT(cards, HasSubstr("BestOffer"));
    EXPECT_LT(cards.find("BestOffer"), cards.find("$4.99"));
    EXPECT_EQ(cards.find("BestOffer"), cards.rfind("BestOffer"));
}
