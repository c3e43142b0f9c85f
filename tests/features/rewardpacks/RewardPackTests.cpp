#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using Boot::GlobalState;

// 2030-05-01 is a Wednesday, the day of the coins.
class RewardPacks : public WholeGame {
protected:
    RewardPacks() {
        Play("tutorial off");
        Play("clock 2030-05-01 09:00:00");
    }
    std::int64_t CoinsAtTheTable() {
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(4);
        return Get<Rewards::Wallet>().Money.Balance.Value();
    }
    std::int64_t CoinsAfter(const char* time, bool isKilled = false) {
        Play(std::string("clock ") + time);
        Game->Restart(isKilled);
        return CoinsAtTheTable();
    }
};

TEST_F(RewardPacks, AreGivenOnceOnEachOfTheirDays) {
    constexpr int start = 10'000, gift = 25'000;
    EXPECT_EQ(CoinsAtTheTable(), start + gift);
    EXPECT_EQ(CoinsAfter("2030-05-01 20:00:00"), start + gift);
    EXPECT_EQ(CoinsAfter("2030-05-02 09:00:00"), start + gift);
    EXPECT_EQ(CoinsAfter("2030-05-08 09:00:00"), start + 2 * gift);
}

TEST_F(RewardPacks, AreGivenOnceWheneverTheGameIsKilled) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    for (int moment = 0; moment < 12; ++moment) {
        Run(0.05 * moment);
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
    EXPECT_EQ(CoinsAtTheTable(), 35'000);
}
