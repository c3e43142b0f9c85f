#include "rewards/PurseGame.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"

using namespace Rewards;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

namespace {

class WalletOfAPlayer : public PurseGame {};

TEST_F(WalletOfAPlayer, StartsWithAGiftOnce) {
    Start();
    EXPECT_THAT(WalletCalls(), ElementsAre("money 1000", "energy 30", "crown 1"));
    EXPECT_EQ(Wallet().Shields.Balance.Value(), 0);
    Restart();
    EXPECT_THAT(WalletCalls(), IsEmpty());
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1000);
}

TEST_F(WalletOfAPlayer, ChangesByTheServersAnswerOnly) {
    Start();
    std::vector<std::int64_t> seen;
    const auto subscription =
        Wallet().Money.Balance.OnValueChanged([&](std::int64_t money) { seen.push_back(money); });
    Line->DelaySeconds = 1;
    const auto first = Wallet().Money.Add(5, Why());
    const auto second = Wallet().Money.Sub(2, Why());
    const auto third = Wallet().Money.Set(0, Why());
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1000);
    Await(third);
    EXPECT_THAT(seen, ElementsAre(1005, 1003, 0));
    Await(Wallet().Money.Initialize());
    EXPECT_EQ(Wallet().Money.Balance.Value(), 0) << "the snapshot of the login is of no use any more";
}

TEST_F(WalletOfAPlayer, ReportsARefusalAndKeepsTheBalance) {
    Start();
    EXPECT_THROW(Await(Wallet().Money.Sub(1001, Why("Shop"))), WalletRefusedError);
    EXPECT_TRUE(Log.Has("refused to add -1001 money for Shop"));
    EXPECT_EQ(Wallet().Money.Balance.Value(), 1000);
    Await(Wallet().Money.Sub(1000, Why()));
    EXPECT_EQ(Wallet().Money.Balance.Value(), 0);
}

TEST_F(WalletOfAPlayer, TakesTheBalancesOfOtherCalls) {
    Start();
    auto balls = Project->Create<Account>("plinko_balls");
    Wallet().SetEventAccount(balls);
    const auto answer = [](std::int64_t balance) {
        return BackEnd::UpdateWalletDataCallback{
            true, "",
            BackEnd::UpdateWalletResultData{{{"plinko_balls", balance}, {"money", balance}, {"gems", 1}},
                                            {}}};
    };
    Wallet().UpdateWallet(answer(7));
    EXPECT_EQ(balls->Balance.Value(), 7);
    Wallet().RemoveEventAccount();
    Wallet().UpdateWallet(answer(8));
    EXPECT_EQ(balls->Balance.Value(), 7);
    EXPECT_EQ(Wallet().Money.Balance.Value(), 8);
}

TEST_F(WalletOfAPlayer, NeverHoldsMoreShieldsThanTheKingdomAllows) {
    Start();
    WalletCalls();
    auto& shields = Get<IShieldsService>();
    const auto first = shields.AddShields(2, Why());
    const auto second = shields.AddShields(2, Why());
    Await(shields.AddShields(1, Why()));
    EXPECT_THAT(WalletCalls(), ElementsAre("shields 2", "shields 1", "shields 0"));
    Server->SetBalance("shields", 9);
    Restart();
    Await(Get<IShieldsService>().AddShields(1, Why()));
    EXPECT_EQ(Wallet().Shields.Balance.Value(), 9) << "a gift takes nothing away";
    Await(Get<IShieldsService>().RemoveShields(8, Why()));
    EXPECT_EQ(Wallet().Shields.Balance.Value(), 1);
}

TEST_F(WalletOfAPlayer, LosesNoCrownThatHeDoesNotHave) {
    Start();
    auto& crowns = Get<ICountBuildingsService>();
    const auto first = crowns.AddCrowns(-1, Why());
    Await(crowns.AddCrowns(-1, Why()));
    EXPECT_EQ(crowns.Crowns().Value(), 0);
    EXPECT_THAT(Log.Warnings, testing::Contains(testing::HasSubstr("Cant remove stars")));
}

}
