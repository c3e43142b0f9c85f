#pragma once

#include "publisher/IOnlineServices.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

// A player at the table who buys by his own taps.
class ShopGame : public WholeGame {
protected:
    ShopGame() {
        Play("tutorial off");
        Play("clock 2030-05-02 09:00:00");
        PlanEvents("EventsCalendar.MainVersion");
        PlanEvents("OfferCalendar.MainVersion");
        Server.Line().Server.SetTable("Shop.Balance_Default", "Energy,Money\n60,100000\n");
        Server.Line().Server.SetTable("AdsBiomReward.BlackJackEnergyReward",
                                      "ProductId,NumberBiome,CoinsAmount\nenergy_now,1,70\n");
        Play("table Shop.ShopOffersTop Trove,top_trove,things/trove,Trove,720,2,1");
        Play("table Shop.RewardBundles Trove,Money,270000,Energy,120,Red_chest,-");
        ComeToTable();
    }
    // Nothing else is on.
    void PlanEvents(const char* calendar, const std::string& row = "") {
        Server.Line().Server.SetTable(calendar,
                                      "GameContentType,GameContentID,DateStart,DateEnd,Context\n" + row);
    }
    // Offers of all kinds are for players of the first kingdom too.
    void DefineOffers() {
        for (const char* row :
             {"OfferPacks.Definition Royal,1,1", "OfferSnake.Definition Trail,1,1",
              "OfferPillar.Definition Tower,1,1",
              "OfferPickOne.Definition Treasures,1,1,pick_blue,Blue,pick_violet,Violet,pick_red,Red,pick_all",
              "Offer1+2.Definition Gifts,1,1,Bought,Free_1,Free_2,one_plus_two"})
            Play(std::string("table ") + row);
    }
    void ComeToTable() {
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        Run(3);
    }
    void Restart(bool isKilled) {
        Game->Restart(isKilled);
        ComeToTable();
        EXPECT_TRUE(RunUntilPaid());
    }
    std::int64_t Energy() { return Get<Rewards::Wallet>().Energy.Balance.Value(); }
    std::size_t OpenPurchases() { return Get<Publisher::IPurchaseStore>().OpenPurchases().size(); }

    void OpenShop() {
        Play("panel ShopPanel");
        Run(1.5);
    }
    void Confirm() {
        Play("until PurchaseConfirmation 1");
        Play("tap PurchaseConfirmation/Window/BuyButton");
        Run(0.5);
    }
    void Refuse() {
        Play("until PurchaseConfirmation 1");
        Play("tap PurchaseConfirmation/Window/CancelButton");
        Run(0.5);
    }
    // The store's answer, and then the rewards.
    void SeeResult() {
        Play("tap InAppResultPanel/Window/OkButton");
        Run(0.5);
        EXPECT_TRUE(RunUntilPaid());
        Run(1);
    }
    // Pays and is given the goods, but neither the store nor the record of purchases hears of it, as when the
    // game is killed just then: the purchase is named again at the next start.
    void BuyUnheard() {
        Confirm();
        const auto open = engine::Preferences::Get("OpenPurchases");
        ASSERT_TRUE(open);
        SeeResult();
        engine::Preferences::Set("OpenPurchases", *open);
        Play("server set Shop Purchases {}");
    }
};
