#include "ShopGame.hpp"

#include "engine/reflection/JsonText.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/panel/ShopPanel.hpp"
#include "features/shop/panel/ShopProductCardView.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "foundation/names/OwnNames.hpp"

using Global::PanelName;
using testing::AllOf;
using testing::Contains;
using testing::HasSubstr;
using testing::Not;

class Purchases : public ShopGame {
protected:
    // Coins for $1.99.
    void AskForCoins() { Play("tap ProductCard#4"); }
    void PlayTheLastEnergy() {
        Play("server wallet energy 1");
        Restart(false);
        Play("tap DeckView");
    }
    bool IsEnergyOffered() {
        return Get<Ui::IPanelService>().IsOpen(PanelName::BlackJackEnergyForProductPanel);
    }

    static constexpr std::int64_t start = 10'000, pack = 100'000;
};

TEST_F(Purchases, ArePaidOnceHoweverOftenThePlayerTaps) {
    OpenShop();
    const auto shop = Get<Ui::IPanelService>().GetOpenedPanel<Features::Shop::ShopPanel>();
    for (auto* card : shop->Holder().GetAllInChildren<Features::Shop::ShopProductCardView>()) {
        card->Button()->Click();
        card->Button()->Click();
    }
    Run(120); // he thinks about it
    Refuse();
    SeeResult();
    AskForCoins();
    Run(120);
    EXPECT_EQ(Coins(), start);
    Confirm();
    SeeResult();
    EXPECT_EQ(Coins(), start + pack);
    EXPECT_EQ(OpenPurchases(), 0u);
    Restart(false);
    EXPECT_EQ(Coins(), start + pack);
}

TEST_F(Purchases, BringNothingWhenThePlayerRefuses) {
    OpenShop();
    AskForCoins();
    Refuse();
    EXPECT_THAT(Heard(), Not(Contains("shop/purchase")));
    SeeResult();
    EXPECT_EQ(Coins(), start);
    AskForCoins(); // the card can be tapped again
    Confirm();
    EXPECT_THAT(Heard(), Contains("shop/purchase"));
    SeeResult();
    EXPECT_EQ(Coins(), start + pack);
    Play("tap CloseButton");
    Play("gone ShopPanel 3");
}

TEST_F(Purchases, ShowTheGoodsInTheQuestionAndInTheThanks) {
    OpenShop();
    AskForCoins();
    EXPECT_THAT(Play("tree PurchaseConfirmation"), HasSubstr("100K"));
    Confirm();
    EXPECT_THAT(Play("tree InAppResultPanel"), HasSubstr("100K"));
}

TEST_F(Purchases, AreGivenWhenTheShopHasClosedMeanwhile) {
    OpenShop();
    AskForCoins();
    Get<Ui::IPanelService>().HidePanelForce(PanelName::ShopPanel);
    Run(1);
    Confirm();
    SeeResult();
    EXPECT_EQ(Coins(), start + pack);
}

TEST_F(Purchases, AreNoneWhenTheGameEndsBeforeTheAnswer) {
    OpenShop();
    AskForCoins();
    Restart(true);
    EXPECT_EQ(Coins(), start);
}

TEST_F(Purchases, AreGivenOnceWheneverTheGameIsKilled) {
    std::int64_t coins = start;
    for (const int refusals : {0, 1, 4})
        for (const double moment : {0.0, 0.1, 0.3, 0.6, 1.0, 1.6, 2.5, 4.0}) {
            OpenShop();
            AskForCoins();
            Server.Line().Refuse("storage_single_write", refusals, 400);
            Play("tap PurchaseConfirmation/Window/BuyButton");
            if (moment > 0) {
                Run(0.5);
                Play("tap InAppResultPanel/Window/OkButton");
            }
            Run(moment);
            Restart(true);
            Run(3);
            EXPECT_EQ(Coins(), coins += pack) << moment << " with " << refusals;
            EXPECT_EQ(OpenPurchases(), 0u) << moment << " with " << refusals;
        }
    Restart(false);
    EXPECT_EQ(Coins(), coins);
}

TEST_F(Purchases, BringTheirLuckThoughTheGameEndsBeforeTheNextTap) {
    Play("server wallet lucky 0");
    OpenShop();
    AskForCoins();
    Play("tap PurchaseConfirmation/Window/BuyButton");
    Run(1);
    Restart(true);
    EXPECT_EQ(Server.Line().Server.Balance("lucky"), 1);
}

TEST_F(Purchases, AreGivenThoughTheLineIsCut) {
    OpenShop();
    AskForCoins();
    Server.Line().IsDown = true;
    Confirm();
    Play("tap InAppResultPanel/Window/OkButton");
    Run(5);
    Server.Line().IsDown = false;
    TapUntilConnected();
    EXPECT_TRUE(RunUntilPaid());
    Run(2);
    EXPECT_EQ(Coins(), start + pack);
    Restart(true);
    EXPECT_EQ(Coins(), start + pack);
}

TEST_F(Purchases, AskAsSoonAsTheLineIsBack) {
    OpenShop();
    Server.Line().IsDown = true;
    AskForCoins();
    Run(5);
    EXPECT_ANY_THROW(Play("tap PurchaseConfirmation/Window/BuyButton"));
    Server.Line().IsDown = false;
    TapUntilConnected();
    Confirm();
    SeeResult();
    EXPECT_EQ(Coins(), start + pack);
}

TEST_F(Purchases, ShowTheirOwnGoodsWhateverThePlayerTapsAfterAnOutage) {
    OpenShop();
    Server.Line().IsDown = true;
    AskForCoins();
    Run(40);
    Server.Line().IsDown = false;
    Server.Line().DelaySeconds = 2; // he taps before the server has answered
    Play("tap ReconnectionPanel/Window/RetryButton");
    Play("gone ReconnectionPanel 9");
    Play("tap ProductCard#5");
    Play("until PurchaseConfirmation 9");
    EXPECT_THAT(Play("tree PurchaseConfirmation"), AllOf(HasSubstr("$1.99"), HasSubstr("100K")));
    Confirm();
    SeeResult();
    EXPECT_EQ(Coins(), start + pack);
}

TEST_F(Purchases, OfEnergyLetThePlayerGoOn) {
    PlayTheLastEnergy();
    Run(6);
    Play("tap BlackJackEnergyForProductPanel/Window/TakeButton");
    Confirm();
    SeeResult();
    Run(3);
    EXPECT_EQ(Energy(), 70);
    Play("tap DeckView"); // nothing is in the way
    Run(6);
    EXPECT_LT(Energy(), 70);
}

TEST_F(Purchases, OfEnergyAreNotOfferedToAPlayerWhoseEnergyHasComeBack) {
    const std::pair<double, const char*> pauses[]{{1.8, "12:00:00"}, {6, "15:00:00"}};
    for (const auto& [secondsAfterTheTap, end] : pauses) {
        PlayTheLastEnergy();
        Run(secondsAfterTheTap);
        Play(std::string("clock 2030-05-02 ") + end);
        Run(3);
        EXPECT_FALSE(IsEnergyOffered()) << secondsAfterTheTap;
        const std::int64_t energy = Energy();
        Play("tap DeckView");
        Run(6);
        EXPECT_NE(Energy(), energy) << secondsAfterTheTap;
    }
}

TEST_F(Purchases, OfEnergyKeepTheirWindowThoughSomeComesBackMeanwhile) {
    for (const bool isBought : {false, true}) {
        PlayTheLastEnergy();
        Run(6);
        Play("tap BlackJackEnergyForProductPanel/Window/TakeButton");
        Run(1);
        Get<Rewards::Wallet>().Energy.Add(5, {"Gift"});
        Run(40); // longer than the shop waits for a store
        EXPECT_TRUE(IsEnergyOffered());
        isBought ? Confirm() : Refuse();
        SeeResult();
        Run(3);
        EXPECT_FALSE(IsEnergyOffered());
        EXPECT_EQ(Energy(), isBought ? 75 : 5);
    }
}

TEST_F(Purchases, OfEveryProductAreGivenAtTheNextStart) {
    std::vector<Publisher::StorePurchase> open;
    for (const auto& product : Get<Features::Shop::IShopDataService>().GetAllProducts())
        open.push_back({"purchase-" + product.ID, product.ID});
    const auto owned = [this] {
        return Coins() + Energy() + Get<Rewards::Wallet>().FoldCurrency.Balance.Value();
    };
    const auto givenFor = [&](const std::vector<Publisher::StorePurchase>& purchases) {
        const std::int64_t before = owned();
        engine::Preferences::Set("OpenPurchases", engine::ToJsonText(purchases));
        Game->Restart(false);
        ComeToTable();
        EXPECT_TRUE(RunUntilPaid(600));
        Run(2);
        EXPECT_EQ(OpenPurchases(), 0u);
        return owned() - before;
    };
    for (const auto& purchase : open)
        EXPECT_GT(givenFor({purchase}), 0) << purchase.ProductId;
    EXPECT_EQ(givenFor(open), 0) << "each has been given";
}

TEST_F(Purchases, BringWhatThePlayerWasAskedToPayForWhateverTheTablesSayLater) {
    GameServers::GameServer& server = Server.Line().Server;
    struct Case {
        const char* Table;
        const char* Later;
    };
    const std::vector<Case> cases{
        {"Shop.RewardBundles", "ID,RewardType_0,RewardValue_0\nTrove,Money,5\n"},
        {"Shop.ShopOffersTop", "ID,ProductId,BundleId,DurationInMinutes,Amount,ScaleCoefficent\n"},
        {"Shop.ShopProducts", "ID,Price,Placement\ncoins_1,$1.99,Shop_Sections\n"},
    };
    server.SetTable("Shop.RewardBundles", "ID,RewardType_0,RewardValue_0,RewardType_1,RewardValue_1\n"
                                          "Trove,Money,270000,Energy,120\n");
    server.SetTable("Shop.ShopOffersTop", "ID,ProductId,BundleId,DurationInMinutes,Amount,ScaleCoefficent\n"
                                          "Trove,top_trove,Trove,720,9,1\n");
    for (const auto& [table, later] : cases) {
        Restart(false);
        const std::int64_t coins = Coins(), energy = Energy();
        OpenShop();
        Play("tap OfferView/Frame/BuyButton#1");
        Confirm(); // "Thank you!"
        const std::string now = server.TableText(table);
        server.SetTable(table, later);
        Restart(true);
        EXPECT_EQ(Coins(), coins + 270'000) << table;
        EXPECT_EQ(Energy(), energy + 120) << table;
        EXPECT_EQ(OpenPurchases(), 0u) << table;
        server.SetTable(table, now);
    }
}

TEST_F(Purchases, ShowNothingWhenTheStoreNamesThemAgain) {
    OpenShop();
    AskForCoins();
    Confirm();
    const auto open = *engine::Preferences::Get("OpenPurchases");
    SeeResult();
    engine::Preferences::Set("OpenPurchases", open);
    Game->Restart(false);
    int shown = 0;
    const engine::Subscription openings = Get<Ui::IPanelService>().PanelOpened().Subscribe(
        [&shown](PanelName name) { shown += name == PanelName::RewardsPanel; });
    ComeToTable();
    Run(3);
    EXPECT_EQ(shown, 0);
    EXPECT_EQ(Coins(), start + pack);
    EXPECT_EQ(OpenPurchases(), 0u);
}

TEST_F(Purchases, OfAFeatureAreGivenByItsSeller) {
    using namespace Features::Shop;
    ProductSellers::Add(Foundation::AddOwnName<ProductPlacement>("Lanterns"),
                        [](engine::Scope&, const std::string& productId) {
                            return std::make_shared<Rewards::MoneyReward>(productId == "lantern_box" ? 700
                                                                                                     : 0);
                        });
    Play("table Shop.ShopProducts lantern_box,$1.99,Lanterns");
    engine::Preferences::Set("OpenPurchases", engine::ToJsonText(std::vector<Publisher::StorePurchase>{
                                                  {"purchase", "lantern_box"}}));
    Restart(false);
    Run(2);
    EXPECT_EQ(Coins(), start + 700);
    EXPECT_EQ(OpenPurchases(), 0u);
}
