#include "TableGame.hpp"

#include "features/blackjack/states/ResultStates.hpp"

using namespace engine;
using namespace Features::BlackJack;
using HandTests = TableGame;

TEST_F(HandTests, ATapPaysTheBetAndTheHandPaysItsCoins) {
    Start();
    const std::int64_t energy = Stored("energy"), money = Stored("money");

    TapDeck(); // King and eight
    WaitFor<BlackJackVictoryState>();
    EXPECT_EQ(Stored("energy"), energy - 1);
    WaitFor<BlackJackGameLoopState>();
    EXPECT_EQ(Stored("money"), money + 500);
    EXPECT_TRUE(Log.Errors.empty()) << testing::PrintToString(Log.Errors);
}
