#include "blackjack/TableGame.hpp"

#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/states/CardsToDraw.hpp"
#include "support/NumberFromOutside.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/reconnection/ReconnectionPanel.hpp"

using namespace engine;
using namespace Features::BlackJack;

namespace {

struct Purse {
    std::int64_t Money = 0, Energy = 0, Shields = 0;
    bool operator==(const Purse&) const = default;
};
void PrintTo(const Purse& purse, std::ostream* out) {
    *out << purse.Money << " coins, " << purse.Energy << " energy, " << purse.Shields << " shields";
}

class SafeHands : public TableGame {
protected:
    Purse StoredPurse() { return {Stored("money"), Stored("energy"), Stored("shields")}; }

    // What the next hand does to the purse, stake and win together. Where it wins a game, any coins will do.
    Purse OutcomeOfNextHand() {
        const std::vector<CardData>& cards = Table<CardsToDraw>().Cards;
        const auto pair = cards.size() == 2
                              ? Table<IRewardsService>().GetComboReward(cards[0].CardId, cards[1].CardId)
                              : nullptr;
        if (dynamic_cast<const Rewards::GameModeReward*>(pair.get()))
            return {anyCoins, -1, 0};
        if (dynamic_cast<const Rewards::EnergyReward*>(pair.get()))
            return {0, pair->Value() - 1, 0};
        if (dynamic_cast<const Rewards::ShieldsReward*>(pair.get()))
            return Stored("shields") < 3 ? Purse{0, -1, 1} : Purse{0, 0, 0};
        std::vector<CardValue> values;
        for (const CardData& card : cards)
            values.push_back(card.CardValue);
        const int value = ResultCalculator::GetResult(values);
        const bool isWon = value >= ResultCalculator::MinResult && value <= ResultCalculator::MaxResult;
        return {isWon ? Table<IBlackJackRulesService>().GetReward(value) : 0, -1, 0};
    }

    static bool IsWhole(const Purse& change, Purse outcome) {
        if (outcome.Money == anyCoins && change.Money > 0)
            outcome.Money = change.Money;
        return change == outcome;
    }

    void TapReconnectButton() {
        const auto panel = Get<Ui::IPanelService>().GetOpenedPanel<Ui::ReconnectionPanel>();
        if (panel && panel->ClickButton().Holder().IsActive())
            panel->ClickButton().Click();
    }

    // From wherever the hand has led.
    void ComeBackToTheTable() {
        WaitUntil([this] {
            TapReconnectButton();
            const auto mode = Get<Boot::IGameStateMachine>().CurrentState();
            if (mode == Boot::GlobalState::LoadBiomeAttack ||
                mode == Boot::GlobalState::LoadGatesRobberyState ||
                mode == Boot::GlobalState::LoadDuckHuntPartyState)
                Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
            return IsIn<BlackJackGameLoopState>() && Table<IDeckClickController>().IsCanBePressed();
        });
    }

    static constexpr std::int64_t anyCoins = -1;
};

// The game is closed, killed or cut off from its server at any moment of a hand.
//     HANDS=10000 SEED=2 build/test/tests/safe_hands_tests
TEST_F(SafeHands, LoseNeitherStakeNorWin) {
    const int hands = NumberFromOutside("HANDS", 60);
    Start();
    Line.Server.SetBalance("energy", 100'000);
    Game->Restart(true);
    Random chance{std::uint64_t(NumberFromOutside("SEED", 1))};
    int paid = 0;
    for (int hand = 0; hand < hands; ++hand) {
        ComeBackToTheTable();
        ASSERT_FALSE(HasFatalFailure());
        const Purse before = StoredPurse();
        const Purse outcome = OutcomeOfNextHand();
        Line.DelaySeconds = chance.Fraction() * 0.2;
        TapDeck();
        Loop().Run(chance.Fraction() * 2);
        Line.IsDown = chance.Integer(0, 4) == 0;
        Loop().Run(chance.Fraction());
        const int end = chance.Integer(0, 4);
        if (end != 0) // a game that closes can't wait for its line for ever
            Line.IsDown = false;
        if (end < 2)
            Game->Restart(end == 0);
        Line.IsDown = false;
        ComeBackToTheTable();
        ASSERT_FALSE(HasFatalFailure());
        const Purse after = StoredPurse();
        const Purse change{after.Money - before.Money, after.Energy - before.Energy,
                           after.Shields - before.Shields};
        ASSERT_TRUE(change == Purse() || IsWhole(change, outcome))
            << "hand " << hand << " ended by " << end << " changed " << testing::PrintToString(change)
            << " instead of " << testing::PrintToString(outcome);
        paid += change != Purse();
    }
    EXPECT_GT(paid, hands / 2);
}

}
