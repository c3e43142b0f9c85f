#include "ShopGame.hpp"

#include <fmt/format.h>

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

// What was paid for. What is left of an event's own currency changes by the table's rate.
TEST_F(MiniShop, BringsTheCoinsOfItsPriceWhenItsEventIsOver) {
    constexpr std::int64_t forThisPrice = 270'000;
    struct Ware {
        const char* Kind;
        const char* Id;
        const char* Panel;
    };
    const std::vector<Ware> wares{{"Plinko", "Plinko_Weekend", "PlinkoShopPanel"},
                                  {"Battler", "Battle_Mountain", "AutoBattleShopPanel"}};
    const auto seeThanks = [this] {
        Play("tap InAppResultPanel/Window/OkButton");
        Run(0.1);
    };
    struct Case {
        const char* Name;
        std::function<void(const Ware& ware)> WhileHePays, AfterIt;
    };
    const auto nothing = [](const Ware&) {};
    const std::vector<Case> cases{
        {"while he pays", [this](const Ware& ware) { Play(std::string("event end ") + ware.Kind); },
         [this](const Ware&) { SeeResult(); }},
        {"after he was cut off", nothing, nothing},
        {"before he has seen it", nothing, [&](const Ware&) { seeThanks(); }},
        {"in an earlier version", nothing, [this](const Ware&) { Play("server set Shop Purchases {}"); }},
    };
    int second = 10; // of each run's start
    for (const auto& [kind, id, panel] : wares)
        for (const auto& [name, whileHePays, afterIt] : cases) {
            SCOPED_TRACE(std::string(kind) + " " + name);
            PlanEvents("EventsCalendar.MainVersion",
                       fmt::format("{},{},2030-05-01 00:00:{},2030-05-05 23:59:59,\n", kind, id, ++second));
            Restart(false);
            Play("server wallet plinko_balls 0");
            Play("server wallet fold_currency 0");
            const std::int64_t before = Coins();
            Play(std::string("panel ") + panel);
            Run(1);
            Play("tap MiniShopCard#3");
            Run(0.5);
            whileHePays({kind, id, panel});
            Confirm();
            afterIt({kind, id, panel});
            PlanEvents("EventsCalendar.MainVersion");
            Restart(true);
            Run(2);
            EXPECT_EQ(Coins(), before + forThisPrice);
            EXPECT_EQ(OpenPurchases(), 0u);
        }
}
