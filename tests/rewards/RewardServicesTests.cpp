#include "features/eventbar/CardEventProbabilitiesData.hpp"
#include "features/shop/ShopBalanceContainer.hpp"
#include "rewards/PurseGame.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IMergerRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

using namespace Rewards;
using engine::ToJsonText;
using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using enum MainRewardType;

namespace {

class RewardsOfAPlayer : public PurseGame {
protected:
    void SetUp() override {
        Start();
        WalletCalls();
    }
    SharedReward Create(MainRewardType type, std::string_view value) {
        return Get<RewardTypeExtensions>().CreateReward(type, value);
    }
};

TEST_F(RewardsOfAPlayer, AreMadeFromTwoCells) {
    struct Case {
        MainRewardType Type;
        const char* Value;
        SharedReward Reward;
    };
    auto bundle = std::make_shared<BundleReward>();
    bundle->Rewards = {std::make_shared<MoneyReward>(500), std::make_shared<EnergyReward>(20)};
    auto chest = std::make_shared<ChestReward>();
    chest->ChestType = Red_chest;
    chest->Kingdom = 1;
    chest->rewards = {std::make_shared<EnergyReward>(15), std::make_shared<MoneyReward>(200)};
    const Case cases[]{
        {Money, " 1 500 ", std::make_shared<MoneyReward>(1500)},
        {Money, "-", std::make_shared<MoneyReward>(0)},
        {EventCurrency, "3", std::make_shared<MoneyReward>(150)},
        {RewardBundle, "gift", bundle},
        {Red_chest, "ignored", chest},
        {None, "5", nullptr},
        {Card, "5", nullptr},
    };
    for (const auto& [type, value, reward] : cases)
        EXPECT_EQ(ToJsonText(Create(type, value)), ToJsonText(reward)) << engine::NameOf(type);
    EXPECT_FALSE(Create(MainRewardType(-1), "5"));
    EXPECT_FALSE(Create(Money, "many"));
    EXPECT_TRUE(Log.Has("No reward is made of 15 \"many\""));
    Wallet().SetEventAccount(Project->Create<Account>("plinko_balls"));
    EXPECT_EQ(ToJsonText(Create(EventCurrency, "3")),
              ToJsonText(SharedReward(std::make_shared<EventReward>(3))));
}

TEST_F(RewardsOfAPlayer, AreASmallGiftWhereTheShopsRowNamesNone) {
    const Features::Shop::ShopBalanceContainer amounts({{.Energy = "20", .Money = "500"}});
    const auto& factory = Get<RewardTypeExtensions>();
    EXPECT_EQ(ToJsonText(amounts.Get(Money, factory)), ToJsonText(Create(Money, "500")));
    EXPECT_EQ(ToJsonText(amounts.Get(None, factory)), ToJsonText(Create(MainRewardType::Energy, "77")));
    EXPECT_TRUE(Log.Has("create Default Reward"));
}

TEST_F(RewardsOfAPlayer, RefuseToChangeAnEventsCurrencyIntoItself) {
    Kill();
    Server.reset();
    Tables["Balance.Equality"] = "FromRewardType,ToRewardType,ToRewardValue\nEventCurrency,EventCurrency,1";
    Start();
    EXPECT_FALSE(Create(EventCurrency, "3"));
}

TEST_F(RewardsOfAPlayer, ArePaidByTheirExactClassAndTheBet) {
    Get<Features::BlackJack::INextDeckStorage>().SetBetForSimulator(3);
    auto& rewards = Get<IGlobalRewardsService>();
    rewards.ApplyReward({std::make_shared<BlackJackReward>(30), std::make_shared<EnergyReward>(2),
                         std::make_shared<FoldReward>(4), std::make_shared<EnergyReward>(0)},
                        true, Why());
    Await(rewards.ApplyReward(std::make_shared<MoneyReward>(30), false, Why()));
    Await(rewards.ApplyReward(std::make_shared<DuckHuntMoneyReward>(30), false, Why()));
    EXPECT_THAT(WalletCalls(), ElementsAre("money 90", "energy 6", "fold_currency 4", "money 30"));
    EXPECT_TRUE(Log.Has("Unexpected reward to wallet DuckHuntMoneyReward"));
}

TEST_F(RewardsOfAPlayer, AreGivenOutExactlyOnce) {
    auto& giveout = Get<IGiveoutRewardsService>();
    giveout.AddReward(Create(RewardBundle, "gift"), Why());
    giveout.AddReward(Create(Red_chest, ""), Why());
    EXPECT_EQ(giveout.GetRewards().size(), 3u);
    const auto first = giveout.PlayRewardsGiveout();
    EXPECT_TRUE(giveout.GiveoutInProgress());
    giveout.AddReward(std::make_shared<FoldReward>(1), Why());
    Await(first);
    EXPECT_FALSE(giveout.GiveoutInProgress());
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1700);
    EXPECT_EQ(Wallet().Energy.Balance.Value(), 65);
    EXPECT_EQ(Wallet().FoldCurrency.Balance.Value(), 0);
    Await(giveout.GiveRewardsWithoutWindow());
    EXPECT_FALSE(giveout.RewardsExist());
    EXPECT_EQ(Wallet().FoldCurrency.Balance.Value(), 1);
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1700);
}

TEST_F(RewardsOfAPlayer, BecomeCoinsWhenTheirEventIsOver) {
    FoldEvent = nullptr;
    auto& giveout = Get<IGiveoutRewardsService>();
    giveout.AddReward({std::make_shared<FoldReward>(3), std::make_shared<FoldReward>(5, 400),
                       std::make_shared<EventReward>(2)},
                      Why());
    Await(giveout.GiveRewardsWithoutWindow());
    EXPECT_EQ(Wallet().FoldCurrency.Balance.Value(), 3) << "those that were won wait for the next event";
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1000 + 400 + 2 * 75) << "by the kingdom's 1.5";
}

TEST_F(RewardsOfAPlayer, AreAllGivenOutThoughOneIsRefusedAtFirst) {
    auto& giveout = Get<IGiveoutRewardsService>();
    giveout.AddReward(Create(Red_chest, ""), Why());
    Line->Refuse("update_wallet", 1);
    Await(giveout.PlayRewardsGiveout());
    EXPECT_EQ(Wallet().Energy.Balance.Value(), 45);
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1200);
}

TEST_F(RewardsOfAPlayer, MergeWithTheirOwnKindOnly) {
    auto& merger = Get<IMergerRewardsService>();
    MoneyReward money(5);
    const BlackJackReward coins(10);
    merger.MergeRewards(&money, &coins);
    EXPECT_EQ(money.MoneyRewardAmount, 15);
    ShieldsReward shields(1);
    EnergyReward energy(1);
    EXPECT_THROW(merger.MergeRewards(&shields, &shields), std::invalid_argument);
    EXPECT_THROW(merger.MergeRewards(&money, &energy), std::invalid_argument);
    EXPECT_THROW(merger.MergeRewards(&money, nullptr), std::invalid_argument);
}

TEST_F(RewardsOfAPlayer, AddUpToOneForEachCurrency) {
    const SharedReward chest = std::make_shared<ChestReward>(), coins = std::make_shared<MoneyReward>(5);
    const RewardsList sums = Get<IMergerRewardsService>().AddUp({coins, std::make_shared<EnergyReward>(2),
                                                                 chest, std::make_shared<BlackJackReward>(10),
                                                                 chest, std::make_shared<EnergyReward>(3)});
    std::vector<std::int64_t> amounts;
    for (const SharedReward& sum : sums)
        amounts.push_back(sum->Value());
    EXPECT_THAT(amounts, ElementsAre(15, 5, 0, 0));
    EXPECT_EQ(coins->Value(), 5) << "it may stand in other lists";
}

TEST_F(RewardsOfAPlayer, GrowWithTheKingdom) {
    auto& multiplier = Get<IBiomeMultiplierService>();
    const RewardsList rewards{std::make_shared<MoneyReward>(1000), std::make_shared<EnergyReward>(1000)};
    multiplier.MultiplyGameRewards(rewards);
    EXPECT_EQ(rewards[0]->Value(), 1500);
    EXPECT_EQ(rewards[1]->Value(), 1000);
    std::int64_t energy = 123;
    multiplier.MultiplyChestRewardsEnergy(energy);
    EXPECT_EQ(energy, 369);
    const SharedReward bought = std::make_shared<MoneyReward>(123'456'789);
    multiplier.MultiplyShopRewards(bought);
    EXPECT_EQ(bought->Value(), 120'000'000);
}

class LuckOfAPlayer : public RewardsOfAPlayer {
protected:
    ILuckyService& Luck() { return Get<ILuckyService>(); }
    int Bag() { return Get<ILuckyBag>().CountLucky(); }
    void Handle(const char* place, LuckyTransactionType type) { Await(Luck().HandleLucky(place, type, 1)); }
};

TEST_F(LuckOfAPlayer, KeepsWhatDoesNotFitForAnotherDay) {
    using enum LuckyTransactionType;
    const auto first = Luck().HandleLucky("Three", Add, 1);
    Handle("Three", Add);
    EXPECT_THAT(WalletCalls(), ElementsAre("lucky 3", "lucky 2"));
    EXPECT_EQ(Bag(), 1);
    Await(Luck().HandleInAppLucky("vault", "purchase 1"));
    EXPECT_EQ(Bag(), 5) << "the price of $1,299.99 was understood";
    Await(Wallet().Lucky.Set(2, Why()));
    Restart();
    EXPECT_EQ(Bag(), 5);
    Line->Refuse("update_wallet", 1);
    EXPECT_THROW(Await(Luck().IncreaseLuckyFromBag()), WalletRefusedError);
    EXPECT_EQ(Bag(), 5);
    Await(Luck().IncreaseLuckyFromBag());
    EXPECT_EQ(Luck().GetCountLucky(), 5);
    EXPECT_EQ(Bag(), 2);
}

TEST_F(LuckOfAPlayer, ChoosesTheChancesOfEventCards) {
    using enum LuckyTransactionType;
    const auto points = [this] { return Luck().CardsEventsProbabilities().at(0).Reward; };
    Luck().SetupCardsProbabilities();
    EXPECT_EQ(points(), 1);
    Handle("One", Add);
    EXPECT_EQ(points(), 5);
    Handle("One", Subtract);
    EXPECT_EQ(points(), 1);
}

TEST_F(LuckOfAPlayer, FallsToNothingAtMost) {
    using enum LuckyTransactionType;
    Handle("One", Subtract);
    EXPECT_THAT(WalletCalls(), IsEmpty());
    Handle("Three", Add);
    Luck().SetCanSubtractLucky(false);
    Handle("One", Subtract);
    Luck().SetCanSubtractLucky(true);
    Handle("Two", Subtract);
    Handle("Two", Subtract);
    EXPECT_THAT(WalletCalls(), ElementsAre("lucky 3", "lucky -2", "lucky -1"));
    EXPECT_FALSE(Luck().HasLucky());
    EXPECT_THROW(Handle("Nowhere", Add), std::out_of_range);
}

}
