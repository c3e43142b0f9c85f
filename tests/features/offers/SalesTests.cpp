#include "../shop/ShopGame.hpp"

#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/offers/packs/OfferStarterPackObserver.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <fmt/format.h>

using Features::GlobalEvents::ContentType;
using Features::GlobalEvents::IGlobalEventsGameContentService;
using Global::PanelName;

namespace {

// Answers when the test wants it to.
class SlowStore final : public Publisher::IPurchaseConfirmation {
public:
    engine::Task<bool> Confirm(std::string) override { return _asked.emplace_back().Wait(); }
    std::size_t Asked() const { return _asked.size(); }
    void Answer(bool isBought) { _asked.back().Complete(isBought); }

private:
    std::vector<engine::CompletionSource<bool>> _asked;
};

struct Ware {
    std::string Kind; // none for what is always on sale
    std::string Id;
    std::string Panel;
    std::string Button;
    std::int64_t Worth = 100'000;
    std::int64_t Gifts = 0; // that come with it, at the latest when the offer ends
};

const std::vector<Ware> wares{
    {"", "", "ShopPanel", "ProductCard#4"},
    {"", "", "ShopPanel", "OfferView/Frame/BuyButton"},
    {"", "", "BlackJackEnergyForProductPanel", "TakeButton", 70},
    {"", "", "BuildMetaMoneyForProductPanel", "TakeButton", 110'000},
    {"Plinko", "Plinko_Weekend", "PlinkoShopPanel", "MiniShopCard"},
    {"Battler", "Battle_Mountain", "AutoBattleShopPanel", "MiniShopCard"},
    {"OfferPack", "Royal", "OfferPackPanel", "BuyButton"},
    {"OfferStarterPack", "Starter", "OfferStarterPackPanel", "BuyButton"},
    {"OfferSnake", "Trail", "OfferSnakePanel", "Step/Body/BuyButton#2"},
    {"OfferPillar", "Tower", "OfferPillarPanel", "Floor/Body/BuyButton#1"},
    {"OfferPickOne", "Treasures", "OfferPickOnePanel", "Columns/Column2/BuyButton"},
    {"OfferPickOne", "Treasures", "OfferPickOnePanel", "All/BuyButton", 300'000},
    {"OfferOnePlusTwo", "Gifts", "OfferOnePlusTwo", "Columns/Column1/BuyButton", 100'000, 200'000},
};

}

// All that is for sale brings nothing but coins or energy.
class Sales : public ShopGame {
protected:
    Sales() {
        for (const char* table :
             {"OfferPacks.Bundles", "OfferStarterPack.Bundles", "OfferSnake.Reward", "OfferPillar.Reward",
              "OfferPickOne.Reward", "Offer1+2.Reward", "Shop.RewardBundles"}) {
            std::string rows = "ID,RewardType_0,RewardValue_0\n";
            for (const char* bundle : {"Royal", "Starter", "Step", "Blue", "Violet", "Red", "Bought",
                                       "Free_1", "Free_2", "Trove", "Spark"})
                rows += std::string(bundle) + ",Money,100000\n";
            SetTable(table, rows);
        }
        SetTable("OfferSnake.Products",
                 "ID,ProductId,BundleRewardId\nTrail,trail_1,Step\nTrail,trail_2,Step\n");
        SetTable("OfferPillar.Products",
                 "ID,ProductId,BundleRewardId\nTower,tower_1,Step\nTower,tower_2,Step\n");
        SetTable("Plinko.Shop", "ProductId,Amount,RewardType,RewardValue\nballs_1,99,Money,100000\n");
        SetTable("Battler.Shop", "ProductId,Amount,RewardType,RewardValue\nfolds_1,99,Money,100000\n");
        SetTable("Shop.ShopOffersTop", "ID,ProductId,BundleId,DurationInMinutes,Amount,ScaleCoefficent\n"
                                       "Trove,top_trove,Trove,720,99,1\n");
        SetTable("AdsBiomReward.BuildMetaMoneyReward",
                 "ProductId,NumberBiome,CoinsAmount\ncoins_now,1,110000\n");
        DefineOffers();
        Restart(false);
        Game->Running().GetScope().BindInstance<Publisher::IPurchaseConfirmation>(Store);
    }
    void SetTable(const char* table, const std::string& rows) { Server.Line().Server.SetTable(table, rows); }
    std::int64_t Owned() { return Coins() + Energy(); }
    PanelName PanelOf(const Ware& ware) { return *engine::ValueOf<PanelName>(ware.Panel); }
    // A run that nobody has bought anything in.
    void Begin(const Ware& ware) {
        const engine::DateTime now = Foundation::CurrentTime::Now();
        Get<IGlobalEventsGameContentService>().Activate(
            {*engine::ValueOf<ContentType>(ware.Kind), ware.Id, now, now + std::chrono::days(1), ""});
        Get<Features::Offers::OfferStarterPackObserver>().ReadSave(nullptr);
    }
    void Ask(const Ware& ware) {
        if (!ware.Kind.empty())
            Begin(ware);
        Run(1);
        Play("panel " + ware.Panel);
        Run(1.5);
        const std::size_t asked = Store.Asked();
        Play("tap " + ware.Button);
        Run(0.2);
        ASSERT_EQ(Store.Asked(), asked + 1) << ware.Panel;
    }
    void End(const Ware& ware) {
        Get<Ui::IPanelService>().HidePanelForce(PanelOf(ware));
        if (!ware.Kind.empty())
            Play("event end " + ware.Kind);
        Run(1);
    }

    SlowStore Store;
};

TEST_F(Sales, GiveOnceWhatWasPaidForWheneverTheStoreAnswers) {
    struct Case {
        const char* Name;
        std::function<void(const Ware& ware)> Meanwhile;
    };
    const std::vector<Case> cases{
        {"at once", [](const Ware&) {}},
        {"late", [this](const Ware&) { Run(100); }},
        {"after the panel has closed",
         [this](const Ware& ware) { Get<Ui::IPanelService>().HidePanelForce(PanelOf(ware)); }},
        {"long after all has ended",
         [this](const Ware& ware) {
             End(ware);
             Run(100);
         }},
    };
    for (const Ware& ware : wares)
        for (const auto& [name, meanwhile] : cases) {
            const std::int64_t before = Owned();
            Ask(ware);
            meanwhile(ware);
            Run(0.5);
            EXPECT_EQ(Owned(), before) << ware.Button << name;
            Store.Answer(true);
            Run(0.5);
            SeeResult();
            EXPECT_GE(Owned(), before + ware.Worth) << ware.Button << name;
            EXPECT_EQ(OpenPurchases(), 0u) << ware.Button << name;
            End(ware);
            Run(5);
            EXPECT_TRUE(RunUntilPaid());
            EXPECT_EQ(Owned(), before + ware.Worth + ware.Gifts) << ware.Button << name;
        }
}

TEST_F(Sales, KeepNobodyInAWindowWhoseStoreNeverAnswers) {
    const std::int64_t before = Owned();
    for (const Ware& ware : wares) {
        Ask(ware);
        Run(40);
        Play("tap CloseButton");
        Run(1);
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelOf(ware))) << ware.Panel;
        End(ware);
    }
    Restart(true);
    EXPECT_EQ(Owned(), before);
}

TEST_F(Sales, CountOnlyInTheRunInWhichThePlayerWasAsked) {
    using std::chrono::minutes;
    const auto comeBackToANewRun = [this](const Ware& ware) {
        const engine::DateTime now = Server.Now();
        PlanEvents("OfferCalendar.MainVersion",
                   fmt::format("{},{},{},{},\n", ware.Kind, ware.Id, now.Text(), (now + minutes(10)).Text()));
        Restart(true);
        Run(2); // its window opens by itself
        Game->Running().GetScope().BindInstance<Publisher::IPurchaseConfirmation>(Store);
    };
    for (const Ware& ware : wares) {
        if (!ware.Kind.starts_with("Offer") || ware.Kind == "OfferStarterPack")
            continue;
        comeBackToANewRun(ware);
        const std::int64_t before = Owned();
        const std::string button = "tap " + ware.Button;
        Play(button);
        Run(0.5);
        Store.Answer(true);
        Run(0.5); // he reads the thanks
        Play("clock " + (Server.Now() + minutes(20)).Text());
        comeBackToANewRun(ware);
        EXPECT_EQ(Owned(), before + ware.Worth + ware.Gifts) << ware.Button;
        const std::size_t asked = Store.Asked();
        Play(button);
        Run(0.5);
        EXPECT_EQ(Store.Asked(), asked + 1) << ware.Button;
    }
}

TEST_F(Sales, GiveWhatComesWithABoughtBundleOnce) {
    PlanEvents("OfferCalendar.MainVersion",
               "OfferOnePlusTwo,Gifts,2030-05-01 00:00:00,2030-05-05 23:59:59,\n");
    Restart(false);
    const std::int64_t start = Coins();
    const std::string column = "OfferOnePlusTwo/Window/Columns/Column";
    Play("tap " + column + "1/BuyButton");
    Run(0.5);
    Confirm();
    const auto open = engine::ToJsonText(Get<Publisher::IPurchaseStore>().OpenPurchases());
    SeeResult();
    EXPECT_EQ(Coins(), start + 100'000);
    engine::Preferences::Set("OpenPurchases", open); // the game ended before the store had forgotten it
    Restart(true);
    EXPECT_EQ(Coins(), start + 100'000);
    Run(2);
    for (const char* button : {"2/BuyButton", "3/BuyButton"}) {
        Play("tap " + column + button);
        EXPECT_TRUE(RunUntilPaid());
        Run(2);
    }
    EXPECT_EQ(Coins(), start + 300'000);
}

TEST_F(Sales, GiveWhatComesWithABoughtBundleOnceThoughTheOfferHasEnded) {
    const auto plan = [this](const std::string& start, const std::string& end) {
        PlanEvents("OfferCalendar.MainVersion", "OfferOnePlusTwo,Gifts," + start + "," + end + ",\n");
    };
    const auto end = [this] { Play("event end OfferOnePlusTwo"); };
    const auto sleep = [this] { Play("clock 2030-05-04 09:00:00"); };
    struct Case {
        const char* Name;
        std::function<void()> WhileThePlayerPays, AfterTheKill;
    };
    const std::vector<Case> cases{
        {"while the player paid", end, [] {}},
        {"after the game was killed", [] {}, sleep},
    };
    int run = 0;
    for (const auto& [name, whileThePlayerPays, afterTheKill] : cases) {
        plan("2030-05-01 00:00:0" + std::to_string(++run), "2030-05-03 23:59:59");
        Restart(false);
        const std::int64_t start = Coins();
        Play("tap OfferOnePlusTwo/Window/Columns/Column1/BuyButton");
        Run(0.5);
        whileThePlayerPays();
        BuyUnheard();
        afterTheKill();
        PlanEvents("OfferCalendar.MainVersion");
        Restart(true);
        Run(2);
        EXPECT_EQ(Coins(), start + 300'000) << name;
        EXPECT_EQ(OpenPurchases(), 0u) << name;
    }
}
