#include "engine/random/Random.hpp"
#include "engine/scene/World.hpp"
#include "engine/ui/Button.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/IQuestService.hpp"
#include "support/BadCells.hpp"
#include "support/WholeGame.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

#include <fmt/format.h>
#include <sys/wait.h>

using engine::Button;
using Features::Progression::QuestType;
using GameServers::Table;
using GameServers::Tables;

namespace {

// A game whose tables have one bad cell. The player takes part in every event, and taps whatever there is.
class SpoiltGame : public WholeGame {
public:
    // True when it was played to its end.
    static bool CanBePlayed(const Table& table, const BadCell& cell) {
        SetUpTestSuite();
        try {
            SpoiltGame(table, cell).TestBody();
        } catch (const std::exception& error) {
            ADD_FAILURE() << error.what();
        }
        std::filesystem::remove_all(engine::DataFolder());
        return !HasFailure();
    }

private:
    SpoiltGame(const Table& table, const BadCell& cell) {
        Table spoilt = table;
        spoilt[cell.Row][cell.Column] = cell.Text;
        Play("tutorial off");
        Server.Line().Server.SetTable(cell.TableName, GameServers::WriteCsv(spoilt));
    }
    void TestBody() override {
        Game->Restart(false); // with this table
        CheckHands("after the start");
        StartEvents();
        for (int taps = NumberFromOutside("TAPS", 60); taps > 0; --taps)
            TapSomething();
        Play("server wallet energy 50"); // for more hands
        Game->Restart(false);
        CheckHands("after another start");
    }
    void CheckHands(const char* when) {
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState))
            << "no table " << when << ", " << testing::PrintToString(Log.Errors);
        int cards = 0;
        const auto hands = Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe(
            [&cards](QuestType type, int count) { cards += type == QuestType::BlackJackCard ? count : 0; });
        for (int tap = 0; tap < 40 && cards == 0; ++tap) {
            TapDeck();
            Run(1);
            if (cards > 0)
                break;
            CloseWindows();
            Run(1);
            if (tap % 4 == 3)
                TapSomething();                                  // some want another tap
            if (Mode() != Boot::GlobalState::LoadBlackJackState) // and this led away
                Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
        }
        std::string panels;
        for (const auto& panel : Get<Ui::IPanelService>().GetOpenedPanels())
            panels += " " + panel->Holder().Name();
        EXPECT_GT(cards, 0) << "no hand was dealt " << when << ", with" << panels;
    }
    void StartEvents() {
        for (const char* event :
             {"Collectable Album", "Plinko Plinko_Weekend", "Battler Battle_Mountain", "MiniSlot Slot_Crown",
              "Tournament Tournament_Weekend", "HunterLeague Hunters", "Bar Hearts eventbar/Hearts",
              "MagicNumber Magic_20", "Achievements Week", "KingdomBoom Boom_Weekend",
              "RewardPack Pack_Energy", "RewardPack Pack_Money", "RewardPack Pack_Chest",
              "RewardPack Pack_Balls", "OfferPack Royal", "OfferPickOne Treasures", "OfferOnePlusTwo Gifts",
              "OfferSnake Trail", "OfferPillar Tower"})
            try {
                Play(std::string("event start ") + event);
            } catch (const std::exception&) { // its tables may be those that are wrong
            }
    }
    std::vector<Button*> Buttons() {
        std::vector<Button*> buttons;
        for (Button* button : Get<engine::World>().Root().GetAllInChildren<Button>())
            if (button->CanBeTapped())
                buttons.push_back(button);
        return buttons;
    }
    void TapDeck() {
        try {
            Play("tap DeckView");
        } catch (const Driving::DriveError&) { // something lies over it
        }
    }
    void TapSomething() {
        const auto buttons = Buttons();
        if (!buttons.empty())
            buttons[std::size_t(_chance.Integer(0, int(buttons.size())))]->Click();
        Run(_chance.Integer(0, 3) * 0.5);
    }
    void CloseWindows() {
        for (const auto& panel : Get<Ui::IPanelService>().GetOpenedPanels())
            if (const auto closing =
                    panel ? panel->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>() : nullptr)
                closing->CloseButtons().front()->Click();
    }

    engine::Random _chance{std::uint64_t(NumberFromOutside("SEED", 1))};
};

// In a process of its own, which a crash ends alone. Its status is 0 when all was well.
int StatusOfGame(const Table& table, const BadCell& cell) {
    const pid_t child = fork();
    if (child == 0) {
        const bool isFine = SpoiltGame::CanBePlayed(table, cell);
        std::fflush(nullptr);
        _exit(isFine ? 0 : 1);
    }
    int status = 0;
    waitpid(child, &status, 0);
    return status;
}

// One cell of one table after the other is emptied, misspelt or made huge.
//     CELLS=2000 SEED=2 TAPS=300 TABLE=Attack.AttackBalance build/play/tests/bad_cells_tests
// tries so many, CELLS=all every one, which takes an hour. That the log tells each is a test of the tables.
TEST(BadCells, LeaveAGameThatCanBePlayed) {
    const Tables tables = GameServers::ReadTables(PROJECT_FOLDER "/content/tables");
    std::string troubles; // told at the end: the next games would inherit them
    for (const BadCell& cell : BadCells(tables, 12)) {
        const Table& table = tables.at(cell.TableName);
        if (const int status = StatusOfGame(table, cell))
            troubles +=
                fmt::format("{}, row {}, {}: \"{}\" became \"{}\", the game ended with {}\n", cell.TableName,
                            cell.Row, table[0][cell.Column], table[cell.Row][cell.Column], cell.Text, status);
    }
    EXPECT_EQ(troubles, "");
}

}
