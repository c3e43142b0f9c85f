#include "../shop/ShopGame.hpp"

#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/offers/chains/OfferChainGameContentEntity.hpp"
#include "features/offers/chains/OfferChainPanel.hpp"
#include "features/offers/chains/OfferStepView.hpp"
#include "features/offers/choices/OfferChoiceGameContentEntities.hpp"
#include "features/offers/packs/OfferPackGameContentEntity.hpp"
#include "features/offers/packs/OfferStarterPackGameContentEntity.hpp"

using namespace Features::Offers;
using Features::GlobalEvents::IGlobalEventsGameContentService;

class Offers : public ShopGame {
protected:
    Offers() {
        for (const char* row :
             {"OfferPacks.Bundles Royal,Money,300000,Energy,150,Royal_chest,-",
              "OfferPickOne.Reward Violet,Money,900000,Royal_chest,-",
              "OfferPickOne.Reward Red,Energy,120,Money,500000,Red_chest,-",
              "Offer1+2.Reward Bought,Energy,100,Money,270000", "OfferSnake.Reward Step_1,Energy,10",
              "OfferStarterPack.Bundles Starter,Money,200000,Energy,100,Red_chest,-"})
            Play(std::string("table ") + row);
    }
    // From the first kingdom on, and for a few days of this week.
    void Plan(const std::string& kind, const std::string& id, int week = 0) {
        DefineOffers();
        const engine::DateTime start = engine::DateTime(2030, 5, 1) + week * std::chrono::days(7);
        PlanEvents("OfferCalendar.MainVersion", kind + "," + id + "," + start.Text() + "," +
                                                    (start + std::chrono::days(4)).Text() + ",\n");
        Play("clock " + (start + std::chrono::hours(33)).Text());
        Restart(false);
    }
    template <class Entity>
    bool IsOn() {
        return bool(Get<IGlobalEventsGameContentService>().GetEntity<Entity>());
    }
    template <class Entity, class ItsService>
    ItsService& Service() {
        const auto run = Get<IGlobalEventsGameContentService>().GetEntity<Entity>();
        return run->Container().template Get<ItsService>();
    }
    void Tap(const std::string& name) {
        Play("tap " + name);
        Run(0.3);
    }
    void Buy(const std::string& button) {
        Tap(button);
        Confirm();
        SeeResult();
    }
    void Close(const std::string& panel) {
        Tap(panel + "/Window/CloseButton");
        Run(1);
    }
    // The offer opens again, and what was queued comes when it is closed.
    std::int64_t CoinsAfterKill(const std::string& panel) {
        Game->Restart(true);
        ComeToTable();
        if (Play("tree").find(panel) != std::string::npos)
            Close(panel);
        EXPECT_TRUE(RunUntilPaid());
        Run(1);
        return Coins();
    }

    static constexpr std::int64_t start = 10'000;
};

TEST_F(Offers, SellAPackAsOftenAsItsRowAllows) {
    Plan("OfferPack", "Royal");
    Buy("OfferPackPanel/Window/BuyButton"); // it opens by itself
    const std::int64_t once = Coins();
    EXPECT_GE(once, start + 300'000);
    EXPECT_EQ(Play("text OfferPackPanel/Window/Available/Text"), "1/2  Available");
    Restart(true);
    EXPECT_EQ(Coins(), once);
    Buy("OfferPackPanel/Window/BuyButton");
    EXPECT_GE(Coins(), once + 300'000);
    Run(3);
    EXPECT_FALSE(IsOn<OfferPackGameContentEntity>());
    Restart(false);
    EXPECT_FALSE(IsOn<OfferPackGameContentEntity>());
}

TEST_F(Offers, AreDressedAsTheirRowSays) {
    engine::Config<OfferLook>::Replace("offers/Feast",
                                       {{Global::PanelName::OfferPackPanel, Global::PanelLocation::PopUp,
                                         false, Boot::AssetReference("templates/offers/OfferPackPanel")},
                                        engine::TemplateHandle("offers/OfferSnakeButton")});
    const auto dressAs = [this](const std::string& look) {
        PlanEvents("OfferCalendar.MainVersion",
                   "OfferPack,Royal,2030-05-01 00:00:00,2030-05-05 00:00:00," + look + "\n");
        Restart(false);
    };
    Plan("OfferPack", "Royal");
    dressAs("offers/Feast");
    Close("OfferPackPanel");
    EXPECT_THAT(Play("tree"), testing::HasSubstr("OfferSnakeButton"));
    dressAs("offers/Nothing");
    EXPECT_FALSE(IsOn<OfferPackGameContentEntity>());
    EXPECT_TRUE(Log.Has("offers/Nothing"));
    Log.Errors.clear();
}

TEST_F(Offers, GiveWhatWasPaidForWhenTheyEndMeanwhile) {
    Plan("OfferPack", "Royal");
    Tap("OfferPackPanel/Window/BuyButton");
    const auto ended = Get<IGlobalEventsGameContentService>().Deactivate<OfferPackGameContentEntity>();
    Run(2);
    Confirm();
    SeeResult();
    EXPECT_GE(Coins(), start + 300'000);
    Run(2);
    EXPECT_TRUE(ended.IsFinished());
    EXPECT_EQ(OpenPurchases(), 0u);
}

TEST_F(Offers, CloseAtTheirEndAlsoWhileAPurchaseIsAsked) {
    using std::chrono::days, std::chrono::seconds;
    for (const bool isBought : {false, true}) {
        Plan("OfferPack", "Royal", isBought);
        Play("clock " + (engine::DateTime(2030, 5, 5) + isBought * days(7) - seconds(10)).Text());
        Restart(false); // it opens by itself, and nobody closes it
        EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::OfferPackPanel));
        if (isBought)
            Tap("OfferPackPanel/Window/BuyButton");
        Run(10);
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::OfferPackPanel)) << isBought;
        EXPECT_FALSE(IsOn<OfferPackGameContentEntity>()) << isBought;
    }
    Confirm();
    SeeResult();
    EXPECT_GE(Coins(), start + 300'000);
}

TEST_F(Offers, GiveAFreeStepThatIsTappedAsTheyEnd) {
    Plan("OfferSnake", "Trail");
    const std::int64_t before = Energy();
    const auto ended = Get<IGlobalEventsGameContentService>().Deactivate<OfferSnakeGameContentEntity>();
    Play("tap OfferSnakePanel/Window/Items/Step/Body/BuyButton");
    EXPECT_TRUE(RunUntilPaid());
    Run(3);
    EXPECT_EQ(Energy(), before + 10);
    EXPECT_TRUE(ended.IsFinished());
}

TEST_F(Offers, GiveTheFreeStepsBehindAPaidOneOnceHoweverTheyEnd) {
    for (const char* row : {"OfferSnake.Reward Step_1,Money,1", "OfferSnake.Reward Step_2,Money,1000",
                            "OfferSnake.Reward Step_3,Money,200", "OfferSnake.Reward Step_4,Money,30",
                            "OfferPillar.Reward Floor_1,Money,1", "OfferPillar.Reward Floor_2,Money,1000",
                            "OfferPillar.Reward Floor_3,Money,230"})
        Play(std::string("table ") + row);
    std::string kind, id, next;
    int week = 0;
    engine::DateTime end;
    const auto take = [&] {
        Play("until " + next);
        Run(1); // the panel opens
        Tap(next);
        EXPECT_TRUE(RunUntilPaid());
        Run(2);
    };
    const auto ask = [&] {
        Tap(next);
        Play("until PurchaseConfirmation 1");
    };
    const auto pay = [&] {
        ask();
        Confirm(); // "Thank you!"
    };
    const auto buy = [&] {
        pay();
        SeeResult();
        Run(2);
    };
    const auto passEnd = [&](double seconds) {
        Play("clock " + end.Text());
        Run(seconds);
    };
    const auto returnLater = [&] {
        Play("clock " + (end + std::chrono::days(1)).Text());
        Restart(true);
    };
    const std::map<std::string, std::function<void()>> ways{
        {"all are taken", [&] { buy(), take(), id == "Trail" ? take() : void(), returnLater(); }},
        {"one is taken", [&] { buy(), take(), passEnd(5); }},
        {"none is taken", [&] { buy(), returnLater(); }},
        {"thanks for 5 s", [&] { pay(), passEnd(5), SeeResult(); }},
        {"thanks for 29 s", [&] { pay(), passEnd(29), SeeResult(); }},
        {"thanks for 31 s", [&] { pay(), passEnd(31), SeeResult(); }},
        {"thanks for 5 min", [&] { pay(), passEnd(300), SeeResult(); }},
        {"asked for 40 s", [&] { ask(), passEnd(40), Confirm(), SeeResult(); }},
        {"killed, back in time", [&] { pay(), Restart(true), take(), returnLater(); }},
        {"killed, back later", [&] { pay(), returnLater(); }},
        {"killed, back in the next run", [&] { pay(), Plan(kind, id, week++); }},
        {"killed, and the chain is gone",
         [&] {
             buy();
             const std::string table = kind + ".Products", steps = Server.Line().Server.TableText(table);
             Server.Line().Server.SetTable(table, std::regex_replace(steps, std::regex(id), "Other"));
             returnLater();
             Server.Line().Server.SetTable(table, steps);
         }},
        {"cut off",
         [&] {
             pay();
             Server.Line().IsDown = true;
             Play("tap InAppResultPanel/Window/OkButton");
             passEnd(5);
             Server.Line().IsDown = false;
             TapUntilConnected();
         }},
    };
    const std::array chains{
        std::tuple("OfferSnake", "Trail", "OfferSnakePanel/Window/Items/Step/Body/BuyButton"),
        std::tuple("OfferPillar", "Tower", "OfferPillarPanel/Window/Items/Floor/Body/BuyButton#1")};
    for (const auto& [way, play] : ways) {
        std::tie(kind, id, next) = chains[std::size_t(week % 2)];
        end = engine::DateTime(2030, 5, 5) + week * std::chrono::days(7);
        Plan(kind, id, week++);
        Play("clock " + (end - std::chrono::minutes(10)).Text());
        Restart(false);
        take();
        const std::int64_t before = Coins();
        play();
        EXPECT_TRUE(RunUntilPaid());
        Restart(false);
        EXPECT_EQ(Coins(), before + 1230) << kind << ", " << way;
    }
}

TEST_F(Offers, KeepTheFreeStepsForWhichNobodyPaid) {
    Play("table OfferSnake.Reward Gift,Money,200");
    Server.Line().Server.SetTable("OfferSnake.Products", "ID,ProductId,BundleRewardId,BackgroundIconPath\n"
                                                         "Trail,-,Gift,ui/square_blue\n"
                                                         "Trail,-,Gift,ui/square_blue\n");
    Plan("OfferSnake", "Trail");
    Tap("OfferSnakePanel/Window/Items/Step/Body/BuyButton");
    EXPECT_TRUE(RunUntilPaid());
    Play("clock 2030-05-07 09:00:00");
    Restart(false);
    EXPECT_EQ(Coins(), start + 200);
}

TEST_F(Offers, GiveWhatWasPaidForOnceWheneverTheGameIsKilled) {
    struct Case {
        const char* Kind;
        const char* Id;
        const char* Panel;
        const char* Button;
        std::int64_t Coins;
    };
    const std::vector<Case> cases{
        {"OfferPack", "Royal", "OfferPackPanel", "/Window/BuyButton", 300'000},
        {"OfferPickOne", "Treasures", "OfferPickOnePanel", "/Window/All/BuyButton", 1'400'000},
        {"OfferOnePlusTwo", "Gifts", "OfferOnePlusTwo", "/Window/Columns/Column1/BuyButton", 270'000},
    };
    for (const auto& [kind, id, panel, button, coins] : cases)
        for (int run = 0; run < 4; ++run) {
            Plan(kind, id, run);
            const std::int64_t before = Coins();
            Tap(std::string(panel) + button);
            Play("tap PurchaseConfirmation/Window/BuyButton");
            Run(0.5);
            if (run > 0)
                Play("tap InAppResultPanel/Window/OkButton");
            Run(0.4 * run * run);
            const std::int64_t after = CoinsAfterKill(panel);
            EXPECT_GE(after, before + coins) << kind << run;
            EXPECT_LT(after, before + 2 * coins) << kind << run;
            EXPECT_EQ(CoinsAfterKill(panel), after) << kind << run;
            Play(std::string("event end ") + kind); // what is free with the purchase comes now
            Run(2);
            EXPECT_TRUE(RunUntilPaid());
        }
}

TEST_F(Offers, CountWhatWasPaidForThoughTheGameWasKilledAtTheThanks) {
    const auto killAtThanks = [this](const std::string& panel, const std::string& button) {
        Tap(panel + button);
        Confirm();
        CoinsAfterKill(panel);
        Run(2);
    };
    Plan("OfferPack", "Royal");
    killAtThanks("OfferPackPanel", "/Window/BuyButton");
    EXPECT_EQ((Service<OfferPackGameContentEntity, OfferPackService>().GetPurchaseCount()), 1);

    Plan("OfferPickOne", "Treasures");
    killAtThanks("OfferPickOnePanel", "/Window/All/BuyButton");
    EXPECT_FALSE(IsOn<OfferPickOneGameContentEntity>());
    Plan("OfferOnePlusTwo", "Gifts");
    killAtThanks("OfferOnePlusTwo", "/Window/Columns/Column1/BuyButton");
    EXPECT_FALSE(IsOn<OfferOnePlusTwoGameContentEntity>());

    Plan("OfferSnake", "Trail");
    Tap("OfferSnakePanel/Window/Items/Step/Body/BuyButton"); // free
    EXPECT_TRUE(RunUntilPaid());
    Run(2);
    killAtThanks("OfferSnakePanel", "/Window/Items/Step/Body/BuyButton");
    EXPECT_EQ((Service<OfferSnakeGameContentEntity, OfferChainService>().RewardIndex()), 2);
}

TEST_F(Offers, CountAPurchaseOnceThoughTheStoreNamesItAgain) {
    const auto counted = [this] {
        return IsOn<OfferPackGameContentEntity>()
                   ? Service<OfferPackGameContentEntity, OfferPackService>().GetPurchaseCount()
                   : -1;
    };
    Plan("OfferPack", "Royal");
    Tap("OfferPackPanel/Window/BuyButton");
    BuyUnheard();
    const auto open = *engine::Preferences::Get("OpenPurchases");
    Restart(true);
    EXPECT_EQ(counted(), 1);
    engine::Preferences::Set("OpenPurchases", open);
    Plan("OfferPack", "Royal", 1); // another run
    EXPECT_EQ(counted(), 0);
    Run(2);
    Buy("OfferPackPanel/Window/BuyButton");
    EXPECT_EQ(counted(), 1);

    Plan("OfferPickOne", "Treasures");
    Tap("OfferPickOnePanel/Window/All/BuyButton");
    BuyUnheard();
    Plan("OfferPickOne", "Treasures", 1);
    EXPECT_TRUE(IsOn<OfferPickOneGameContentEntity>());
}

TEST_F(Offers, LeadAlongAChainToItsEnd) {
    struct Case {
        const char* Kind;
        const char* Id;
        const char* Panel;
        std::vector<bool> PaidSteps;
    };
    const std::vector<Case> cases{
        {"OfferSnake", "Trail", "OfferSnakePanel", {false, true, false, false, true, false, true, false}},
        {"OfferPillar", "Tower", "OfferPillarPanel", {false, true, false, true, false}},
    };
    for (const auto& [kind, id, panel, steps] : cases) {
        Plan(kind, id);
        std::vector<float> heights;
        for (std::size_t index = 0; index < steps.size(); ++index) {
            const std::int64_t before = Coins() + Energy();
            Play("until " + std::string(panel));
            const auto chain = Get<Ui::IPanelService>().GetOpenedPanel<OfferChainPanel>();
            if (chain->Frame)
                heights.push_back(chain->Frame->SizeDelta().y);
            Features::Shop::ShopProductButtonView* next = nullptr;
            for (auto* step : chain->ItemsRoot->GetAllInChildren<OfferStepView>())
                if (step->Button().CurrentState() == (steps[index] ? Features::Shop::ShopButtonState::Price
                                                                   : Features::Shop::ShopButtonState::Free))
                    next = &step->Button();
            ASSERT_TRUE(next) << panel << index;
            next->Button()->Click();
            Run(0.3);
            if (steps[index]) {
                Confirm();
                Play("tap InAppResultPanel/Window/OkButton");
            }
            Run(1);
            EXPECT_TRUE(RunUntilPaid());
            Run(2);
            EXPECT_GT(Coins() + Energy(), before) << panel << index;
            if (index == 2) {
                const std::int64_t coins = Coins();
                Restart(true);
                EXPECT_EQ(Coins(), coins);
            }
        }
        EXPECT_TRUE(std::ranges::is_sorted(heights, std::greater()));
        EXPECT_TRUE(heights.empty() || heights.back() < heights.front() / 2);
        Run(3);
        EXPECT_FALSE(Get<Ui::IPanelService>().GetOpenedPanel<OfferChainPanel>()) << panel;
        Restart(false);
        EXPECT_FALSE(Get<Ui::IPanelService>().GetOpenedPanel<OfferChainPanel>()) << panel;
    }
}

TEST_F(Offers, GoOnWithTheNextStepOfAChainThatHasChanged) {
    struct Case {
        const char* Chain;
        int Coins; // of the next step
    };
    for (const char* step : {"1", "2", "3", "4"}) // all free
        Play("table OfferSnake.Reward Free_" + std::string(step) + ",Money," + step + "000");
    const auto setChain = [this](const std::string& steps) {
        std::string table = "ID,ProductId,BundleRewardId,BackgroundIconPath";
        for (const char step : steps)
            table += std::string("\nTrail,-,Free_") + step + ",ui/square_blue";
        Server.Line().Server.SetTable("OfferSnake.Products", table);
    };
    int run = 0;
    for (const auto& [chain, coins] : {Case{"1234", 3000}, Case{"234", 3000}, Case{"134", 3000},
                                       Case{"41234", 3000}, Case{"1243", 4000}}) {
        setChain("1234");
        Plan("OfferSnake", "Trail", run++);
        const auto take = [this] {
            const std::int64_t before = Coins();
            Tap("OfferSnakePanel/Window/Items/Step/Body/BuyButton");
            EXPECT_TRUE(RunUntilPaid());
            Run(3);
            return Coins() - before;
        };
        EXPECT_EQ(take(), 1000);
        EXPECT_EQ(take(), 2000);
        setChain(chain);
        Restart(true);
        EXPECT_EQ(take(), coins) << chain;
    }
}

TEST_F(Offers, BringTwoMoreWithTheBoughtOne) {
    Plan("OfferOnePlusTwo", "Gifts");
    const std::string column = "OfferOnePlusTwo/Window/Columns/Column";
    Tap(column + "2/BuyButton"); // not yet
    EXPECT_EQ(Coins(), start);
    Buy(column + "1/BuyButton");
    EXPECT_EQ(Coins(), start + 270'000);
    Tap(column + "3/BuyButton");
    EXPECT_TRUE(RunUntilPaid());
    Run(2);
    const std::int64_t withChest = Coins();
    EXPECT_GT(withChest, start + 270'000);
    Restart(true);
    EXPECT_EQ(Coins(), withChest);
    Tap(column + "2/BuyButton");
    EXPECT_TRUE(RunUntilPaid());
    Run(4);
    EXPECT_GT(Coins(), withChest);
    EXPECT_FALSE(IsOn<OfferOnePlusTwoGameContentEntity>());
    EXPECT_FALSE(Log.Has("presenter not found")) << "another one ended the window";
}

TEST_F(Offers, TakeTheStarterPackAwayWhenItsPurchaseIsGivenAfterARestart) {
    using StarterPack = OfferStarterPackGameContentEntity;
    Server.Line().Server.SetTable("LocalEvents.Definition",
                                  "GameContentType,GameContentID,Context\nOfferStarterPack,Starter,\n");
    Play("server wallet energy 0");
    Restart(false);
    ASSERT_TRUE(IsOn<StarterPack>());
    const std::int64_t before = Coins();
    Tap("OfferStarterPackPanel/Window/BuyButton");
    Confirm();
    Game->Restart(true); // killed before its thanks
    ComeToTable();
    Run(5);
    EXPECT_GE(Coins(), before + 200'000);
    EXPECT_FALSE(IsOn<StarterPack>());
}

TEST_F(Offers, SellTheStarterPackOnceInALife) {
    using StarterPack = OfferStarterPackGameContentEntity;
    Server.Line().Server.SetTable("LocalEvents.Definition",
                                  "GameContentType,GameContentID,Context\nOfferStarterPack,Starter,\n");
    const auto comeWithoutEnergy = [this](const std::string& time) {
        Play("clock " + time);
        Restart(true); // what has come back since then
        Play("server wallet energy 0");
        Game->Restart(true);
        ComeToTable();
        Run(2);
    };
    Restart(false);
    EXPECT_FALSE(IsOn<StarterPack>()) << "he has energy";
    comeWithoutEnergy("2030-05-02 10:00:00");
    ASSERT_TRUE(IsOn<StarterPack>());
    Close("OfferStarterPackPanel");
    comeWithoutEnergy("2030-05-02 10:30:00");
    EXPECT_TRUE(IsOn<StarterPack>()) << "its hour goes on";
    comeWithoutEnergy("2030-05-02 11:30:00");
    EXPECT_FALSE(IsOn<StarterPack>()) << "once a day";
    comeWithoutEnergy("2030-05-03 09:00:00");
    const std::int64_t before = Coins();
    Buy("OfferStarterPackPanel/Window/BuyButton");
    EXPECT_GE(Coins(), before + 200'000);
    Run(3);
    EXPECT_FALSE(IsOn<StarterPack>());
    comeWithoutEnergy("2030-05-04 09:00:00");
    EXPECT_FALSE(IsOn<StarterPack>());
}
