#include "balance/IGlobalBalanceService.hpp"
#include "engine/random/Random.hpp"
#include "engine/scene/World.hpp"
#include "engine/ui/Button.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/IQuestService.hpp"
#include "gameserver/BalanceTables.hpp"
#include "support/NumberFromOutside.hpp"
#include "support/WholeGame.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

#include <algorithm>
#include <fmt/format.h>
#include <random>
#include <set>
#include <sys/wait.h>

using engine::Button;
using Features::Progression::QuestType;
using GameServers::Table;
using GameServers::Tables;

namespace {

struct BadCell {
    std::string TableName;
    std::size_t Row = 0, Column = 0; // the first row has the columns' names
    std::string Text;
};

// Texts that a player reads, and names that nothing else mentions, may be any.
bool IsFree(const std::string& table, const std::string& column) {
    static const std::set<std::string> texts{"AdditionalText", "Card_description", "Card_name", "Description",
                                             "Name"};
    static const std::set<std::string> names{"Main.BundleRewards ID", "Tournament.BotsConfiguration Type"};
    return texts.contains(column) || names.contains(table + " " + column);
}

// A game whose tables have one bad cell. The player takes part in every event, and taps whatever there is.
class SpoiltGame : public WholeGame {
public:
    // True when it was played to its end, with the cell in the log.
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
    SpoiltGame(const Table& table, const BadCell& cell)
        : _cell(cell),
          _column(table[0][cell.Column]),
          _before(table[cell.Row][cell.Column]) {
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
        CheckLog();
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
    // Whoever reads the log finds the cell.
    void CheckLog() {
        Get<Balance::IGlobalBalanceService>().Get<Foundation::GoogleSheetsDataContainer>(_cell.TableName);
        const std::string place = _cell.TableName + ", row " + std::to_string(_cell.Row) + ", " + _column;
        const bool isMissed = Log.Has("\"" + _before + "\""); // by those who look for it
        EXPECT_TRUE(isMissed || Log.Has(place) || IsFree(_cell.TableName, _column))
            << "nothing in the log about " << place;
    }

    const BadCell _cell;
    const std::string _column, _before;
    engine::Random _chance{std::uint64_t(NumberFromOutside("SEED", 1))};
};

// Each in three ways.
std::vector<BadCell> AllBadCells(const Tables& tables) {
    std::vector<BadCell> cells;
    const char* only = std::getenv("TABLE");
    for (const auto& [name, table] : tables)
        for (std::size_t row = 1; row < table.size() && (!only || name == only); ++row)
            for (std::size_t column = 0; column < table[row].size(); ++column)
                if (const std::string& text = table[row][column]; !text.empty() && text != "-")
                    for (const std::string& bad : {std::string(), text + "x", std::string(20, '9')})
                        cells.push_back({name, row, column, bad});
    return cells;
}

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

// CELLS of them by chance, or all in their order.
std::vector<BadCell> Chosen(std::vector<BadCell> cells) {
    if (const char* count = std::getenv("CELLS"); count && count == std::string_view("all"))
        return cells;
    std::ranges::shuffle(cells, std::mt19937_64(std::uint64_t(NumberFromOutside("SEED", 1))));
    cells.resize(std::min(cells.size(), std::size_t(NumberFromOutside("CELLS", 12))));
    return cells;
}

// One cell of one table after the other is emptied, misspelt or made huge.
//     CELLS=2000 SEED=2 TAPS=300 TABLE=Attack.AttackBalance build/play/tests/bad_cells_tests
// tries so many, CELLS=all every one.
TEST(BadCells, LeaveAGameThatCanBePlayed) {
    const Tables tables = GameServers::ReadTables(PROJECT_FOLDER "/content/tables");
    std::string troubles; // told at the end: the next games would inherit them
    for (const BadCell& cell : Chosen(AllBadCells(tables))) {
        const Table& table = tables.at(cell.TableName);
        if (const int status = StatusOfGame(table, cell))
            troubles +=
                fmt::format("{}, row {}, {}: \"{}\" became \"{}\", the game ended with {}\n", cell.TableName,
                            cell.Row, table[0][cell.Column], table[cell.Row][cell.Column], cell.Text, status);
    }
    EXPECT_EQ(troubles, "");
}

}
