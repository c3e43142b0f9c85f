#include "ShopGame.hpp"

class MiniShop : public ShopGame {
protected:
    MiniShop() {
        Play("table Plinko.Shop balls_3,rewards/balls_box,false,true,2,EventCurrency,180");
        PlanRun("01", "05");
        Restart(false);
    }
    void PlanRun(const std::string& firstDay, const std::string& lastDay) {
        PlanEvents("EventsCalendar.MainVersion", "Plinko,Plinko_Weekend,2030-05-" + firstDay +
                                                     " 00:00:00,2030-05-" + lastDay + " 23:59:59,\n");
        Play("clock 2030-05-" + lastDay + " 09:00:00");
    }
    std::int64_t Balls() { return Get<Rewards::Wallet>().EventAccount()->Balance.Value(); }
    void OpenMiniShop() {
        Play("panel PlinkoShopPanel");
        Run(1);
    }
    void Buy() {
        Play("tap MiniShopCard#3");
        Confirm();
        SeeResult();
    }
    std::string Available() { return Play("text MiniShopCard/Available#3"); }
};

TEST_F(MiniShop, SellsAsMuchAsItsEventAllows) {
    const std::int64_t start = Balls();
    OpenMiniShop();
    EXPECT_EQ(Available(), "2/2 available");
    Buy();
    EXPECT_EQ(Balls(), start + 180);
    EXPECT_EQ(Available(), "1/2 available");
    Restart(true);
    EXPECT_EQ(Balls(), start + 180);
    OpenMiniShop();
    Buy();
    EXPECT_EQ(Balls(), start + 360);
    EXPECT_EQ(Available(), "0/2 available");
    EXPECT_ANY_THROW(Play("tap MiniShopCard#3"));
    PlanRun("08", "12");
    Restart(false);
    OpenMiniShop();
    EXPECT_EQ(Available(), "2/2 available");
}

TEST_F(MiniShop, CountsAPurchaseOnceThoughTheStoreNamesItAgain) {
    OpenMiniShop();
    Play("tap MiniShopCard#3");
    BuyUnheard();
    const auto open = *engine::Preferences::Get("OpenPurchases");
    Restart(true);
    OpenMiniShop();
    EXPECT_EQ(Available(), "1/2 available");
    engine::Preferences::Set("OpenPurchases", open);
    PlanRun("08", "12");
    Restart(true);
    OpenMiniShop();
    EXPECT_EQ(Available(), "2/2 available");
    Buy();
    EXPECT_EQ(Available(), "1/2 available");
}

TEST_F(MiniShop, GivesWhatWasPaidForAfterARestart) {
    const std::int64_t start = Balls();
    OpenMiniShop();
    Play("tap MiniShopCard#3");
    Play("tap PurchaseConfirmation/Window/BuyButton");
    Run(0.2);
    Restart(true);
    EXPECT_EQ(Balls(), start + 180);
    EXPECT_EQ(OpenPurchases(), 0u);
}
