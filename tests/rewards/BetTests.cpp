#include "rewards/PurseGame.hpp"

using Features::BlackJack::BlackJackNextDeckMultipliersContainer;
using Features::BlackJack::INextDeckStorage;

namespace {

// Bets of 1, from 10 energy on of 2 and 3, from 50 on of 5.
class BetOfAPlayer : public PurseGame {
protected:
    void SetUp() override { Start(); }
    INextDeckStorage& Bets() { return Get<INextDeckStorage>(); }
    int Bet() { return Bets().GetMultiplierData().RewardMultiplier; }
    void SetEnergy(int energy) { Await(Energy().Set(energy, Why())); }
};

TEST_F(BetOfAPlayer, StepsThroughWhatTheEnergyAllows) {
    const std::vector<std::pair<int, std::vector<int>>> cases{
        {0, {1, 1}}, {9, {1, 1}}, {10, {2, 3, 1}}, {49, {2, 3, 1}}, {50, {2, 3, 5, 1}}};
    for (const auto& [energy, bets] : cases) {
        SetEnergy(energy);
        Bets().SetMultiplierToDefault();
        for (const int bet : bets) {
            Bets().IncrementNextDeck();
            EXPECT_EQ(Bet(), bet) << energy;
        }
    }
}

TEST_F(BetOfAPlayer, StaysUntilItIsMovedAndFallsToWhatCanBePaid) {
    SetEnergy(60);
    Bets().SetBetForSimulator(5);
    EXPECT_TRUE(Bets().NeedToShowMaxBetView());
    SetEnergy(12);
    EXPECT_EQ(Bet(), 5);
    EXPECT_TRUE(Bets().NeedToShowMaxBetView());
    Bets().DecrementNextDeck();
    EXPECT_EQ(Bet(), 3);
    SetEnergy(1);
    Bets().DecrementNextDeck();
    EXPECT_EQ(Bet(), 1);
    SetEnergy(0);
    Bets().DecrementNextDeck();
    EXPECT_TRUE(Log.Has("try to increment for 0"));
}

TEST_F(BetOfAPlayer, EndsItsSearchWhenNoBetCanBePaid) {
    const BlackJackNextDeckMultipliersContainer mania({{0, 10, 1}, {0, 20, 1}});
    SetEnergy(5);
    Bets().ChangeLimiters(mania);
    Bets().SetMultiplierToDefault();
    Bets().DecrementNextDeck();
    EXPECT_EQ(Bet(), 10);
    Bets().ResetLimiters();
    Bets().DecrementNextDeck();
    EXPECT_EQ(Bet(), 1);
}

TEST_F(BetOfAPlayer, IsTheHighestOnlyWhereNothingHigherIsOffered) {
    const BlackJackNextDeckMultipliersContainer mania({{0, 1, 1}, {0, 3, 1}, {0, 5, 1}, {0, 10, 1}});
    SetEnergy(60);
    Bets().SetBetForSimulator(5);
    Bets().ChangeLimiters(mania);
    EXPECT_EQ(Bet(), 5);
    EXPECT_FALSE(Bets().NeedToShowMaxBetView());
    Bets().ResetLimiters();
    EXPECT_EQ(Bet(), 5);
    EXPECT_TRUE(Bets().NeedToShowMaxBetView());
}

TEST(Bets, OfferEachBetOnce) {
    const BlackJackNextDeckMultipliersContainer table({{0, 1, 1}, {10, 2, 2}, {10, 2, 2}, {5, 3, 3}});
    std::vector<int> offered;
    for (const auto& bet : *table.Get().Find(5))
        offered.push_back(bet.RewardMultiplier);
    EXPECT_THAT(offered, testing::ElementsAre(1, 3, 2));
}

}
