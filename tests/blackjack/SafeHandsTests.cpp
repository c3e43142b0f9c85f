#include "blackjack/TableGame.hpp"

#include "backend/NakamaPoolRequests.hpp"
#include "boot/modes/GameModes.hpp"
#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "support/NumberFromOutside.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/reconnection/ReconnectionPanel.hpp"

#include <fmt/format.h>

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
        const std::int64_t forPair =
            dynamic_cast<const Rewards::MoneyReward*>(pair.get()) ? pair->Value() : 0;
        return {forPair + (isWon ? Table<IBlackJackRulesService>().GetReward(value) : 0), -1, 0};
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
    Ref<Ui::GameLoadingPanel> FailedStart() {
        const auto panel = Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
        return panel && panel->FailureView->IsActive() ? panel : nullptr;
    }

    // From wherever the hand has led.
    void ComeBackToTheTable() {
        WaitUntil([this] {
            TapReconnectButton();
            const auto mode = Get<Boot::IGameStateMachine>().CurrentState();
            const auto& modes = Boot::GameModes::All();
            if (const auto place = mode ? modes.find(*mode) : modes.end();
                place != modes.end() && place->second.Game != Rewards::GameModeType::None)
                Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
            return FailedStart() ||
                   (IsIn<BlackJackGameLoopState>() && Table<IDeckClickController>().IsCanBePressed());
        });
        if (const auto start = FailedStart(); start && !HasFatalFailure()) {
            start->RetryButton->Click();
            ComeBackToTheTable();
        }
    }

    // What one thing that the player does has changed.
    Purse ChangeBy(const std::function<void()>& play) {
        const Purse before = StoredPurse();
        play();
        Line.IsDown = false;
        ComeBackToTheTable();
        WaitUntil([this] {
            TapReconnectButton();
            const auto& giveout = Get<Rewards::IGiveoutRewardsService>();
            return !giveout.GiveoutInProgress() && !giveout.RewardsExist() &&
                   Get<BackEnd::NakamaPoolRequests>().IsEmpty();
        });
        const Purse after = StoredPurse();
        return {after.Money - before.Money, after.Energy - before.Energy, after.Shields - before.Shields};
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
        const Purse outcome = OutcomeOfNextHand();
        const int end = chance.Integer(0, 4);
        const Purse change = ChangeBy([&] {
            Line.DelaySeconds = chance.Fraction() * 0.2;
            TapDeck();
            Loop().Run(chance.Fraction() * 2);
            Line.IsDown = chance.Integer(0, 4) == 0;
            Loop().Run(chance.Fraction());
            if (end != 0) // a game that closes can't wait for its line for ever
                Line.IsDown = false;
            if (end < 2)
                Game->Restart(end == 0);
        });
        ASSERT_FALSE(HasFatalFailure());
        ASSERT_TRUE(change == Purse() || IsWhole(change, outcome))
            << "hand " << hand << " ended by " << end << " changed " << testing::PrintToString(change)
            << " instead of " << testing::PrintToString(outcome);
        paid += change != Purse();
    }
    EXPECT_GT(paid, hands / 2);
}

TEST_F(SafeHands, EndWithTheGameInWhateverStepTheyAre) {
    Start();
    for (int moment = 3; moment < 16; ++moment) {
        TapDeck();
        Loop().Run(0.1 * moment);
        Game->Restart(false);
        ComeBackToTheTable();
        ASSERT_FALSE(HasFatalFailure());
    }
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

// A server whose answers can't be relied on.
class MoodyServer {
public:
    MoodyServer(BackEnd::ServerLine& line, Random& chance) : _line(line), _chance(chance) {}

    std::string BeMoody() {
        const int count = _chance.Integer(1, 8);
        const std::string times = " " + std::to_string(count) + " times";
        switch (_chance.Integer(0, 5)) {
        case 0:
            return Refuse(count) + times;
        case 1:
            _line.DelaySeconds = _chance.Fraction() * 20;
            return "late";
        case 2:
            _line.LoseAnswers(count);
            return "lost" + times;
        case 3:
            _line.Double(count);
            return "doubled" + times;
        default:
            _line.Garble(count, [this](const std::string& answer) { return Garbled(answer); });
            return "garbled" + times;
        }
    }
    void CalmDown() {
        _line.DelaySeconds = 0;
        _line.LoseAnswers(0);
        for (const char* function : functions)
            _line.Refuse(function, 0);
    }

private:
    static constexpr std::array functions{"update_wallet",       "storage_single_write",
                                          "batch_update",        "get_config_items_by_version",
                                          "storage_single_read", "get_current_time"};

    std::string Refuse(int count) {
        const std::string function = functions[std::size_t(_chance.Integer(0, int(functions.size())))];
        const int status = std::array{200, 400, 503}[std::size_t(_chance.Integer(0, 3))];
        _line.Refuse(function, count, status);
        return function + " refused with " + std::to_string(status);
    }
    std::string Garbled(const std::string& answer) {
        const auto place = std::size_t(_chance.Fraction() * double(answer.size()));
        return _chance.Integer(0, 2) == 0 ? answer.substr(0, place)
                                          : answer.substr(0, place) + '\1' + answer.substr(place);
    }

    BackEnd::ServerLine& _line;
    Random& _chance;
};

//     ANSWERS=1000 SEED=2 build/test/tests/safe_hands_tests
TEST_F(SafeHands, AndGiftsBearWhateverTheServerAnswers) {
    const int answers = NumberFromOutside("ANSWERS", 40);
    Start();
    Line.Server.SetBalance("energy", 100'000);
    Game->Restart(true);
    Random chance{std::uint64_t(NumberFromOutside("SEED", 1))};
    MoodyServer server(Line, chance);
    int paid = 0;
    for (int answer = 0; answer < answers; ++answer) {
        ComeBackToTheTable();
        const bool isGift = chance.Integer(0, 3) == 0;
        const Purse outcome = isGift ? Purse{777, 0, 0} : OutcomeOfNextHand();
        std::string mood;
        const Purse change = ChangeBy([&] {
            if (isGift) {
                auto& giveout = Get<Rewards::IGiveoutRewardsService>();
                giveout.AddReward(std::make_shared<Rewards::MoneyReward>(777),
                                  {"Gifts", "", fmt::format("gift {}", answer)});
                Loop().Run(0.1 + chance.Fraction()); // it is earned when it is saved
                mood = server.BeMoody();
                giveout.PlayRewardsGiveout();
            } else {
                mood = server.BeMoody();
                TapDeck();
            }
            Loop().Run(chance.Fraction() * 5);
            const bool isKilled = chance.Integer(0, 4) == 0;
            if (isKilled)
                Game->Restart(true);
            mood += isKilled ? ", then killed" : "";
            Loop().Run(1);
            server.CalmDown();
        });
        ASSERT_FALSE(HasFatalFailure()) << mood;
        ASSERT_TRUE(IsWhole(change, outcome) || (!isGift && change == Purse()))
            << "answer " << answer << ", " << mood << ", changed " << testing::PrintToString(change)
            << " instead of " << testing::PrintToString(outcome);
        paid += change != Purse();
    }
    EXPECT_GT(paid, answers / 2);
}

}
