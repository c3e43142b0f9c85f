#include "support/WholeGame.hpp"

namespace {

// What has changed while the player was away: the first text that fits, in a table ("Shop.RewardBundles") or
// in a record of his ("Event Plinko").
struct Change {
    const char* Name;
    const char *Place, *Before, *After;
    // How he gets to the window, what is counted there, and how many are missing afterwards.
    const char *Way, *Entry;
    int LeftOut;
};

class ChangedWindow : public WholeGame, public testing::WithParamInterface<Change> {
protected:
    ChangedWindow() : WholeGame(Tables::OfTheGame) {
        Play("tutorial off");
        Play("clock 2030-05-02 12:00:00");
        std::string runs = "GameContentType,GameContentID,DateStart,DateEnd,Context";
        for (const char* run : {"Achievements,Week", "Plinko,Plinko_Weekend", "MiniSlot,Slot_Crown"})
            runs += "\n" + std::string(run) + ",2030-05-02 00:00:00,2030-05-05 23:59:59,";
        Server.Line().Server.SetTable("EventsCalendar.MainVersion", runs);
    }
    int CountEntries() {
        Play(GetParam().Way);
        Run(5);
        const std::string seen = Play("tree");
        const std::regex entry(" " + std::string(GetParam().Entry) + "\\b");
        const auto count = std::distance(std::sregex_iterator(seen.begin(), seen.end(), entry), {});
        Play(seen.contains("ExitButton") ? "tap ExitButton" : "mode BlackJack"); // by which modes save
        Run(5);
        return int(count);
    }
    void Apply(const Change& change) {
        const std::string place = change.Place;
        auto& server = Server.Line().Server;
        const bool isTable = place.contains('.');
        const std::string text = isTable ? server.TableText(place) : Play("server get " + place);
        const std::string changed = std::regex_replace(text, std::regex(change.Before), change.After,
                                                       std::regex_constants::format_first_only);
        ASSERT_NE(changed, text);
        if (isTable)
            server.SetTable(place, changed);
        else
            Play("server set " + place + " " + changed);
    }
};

TEST_P(ChangedWindow, LeavesOutWhatItCantShow) {
    GoToTheTable();
    Play("server wallet money 5000000"); // worth a robbery
    Game->Restart(false);
    GoToTheTable();
    Play("bots Robbery");
    Run(5);
    const int before = CountEntries();
    Apply(GetParam());
    Game->Restart(true);
    GoToTheTable();
    EXPECT_EQ(CountEntries(), before - GetParam().LeftOut);
}

INSTANTIATE_TEST_SUITE_P(
    , ChangedWindow,
    testing::Values(
        Change{"Bundle", "Shop.ShopOffersTop", ",Spark,", ",Sprak,", "panel ShopPanel", "OfferDot", 1},
        Change{"Goods", "Shop.RewardBundles", "Spark,.*", "Spark,None,-", "panel ShopPanel", "OfferDot", 1},
        Change{"Card", "KingdomAdvancement.Progress", "Bet,", "Bte,", "panel KingdomAdvancementPanel",
               "AdvancementCard", 1},
        Change{"Tile", "Main.KingdomsQueue", "MapTile1,", "MapTle1,", "mode ObserveMeta", "MapTile1", 0},
        Change{"Quest", "Event Achievements", R"("Type":\s*\d+)", R"("Type":99)", "panel AchievementPanel",
               "QuestRow", 1},
        Change{"Medals", "Event Achievements", R"("Reward":\s*\{[^{}]*\})", R"("Reward":null)",
               "panel AchievementPanel", "QuestRow", 0},
        Change{"News", "Game Bots", R"("AttackType":\s*\d+)", R"("AttackType":99)", "panel BotsNewsPanel",
               "NewsRobbery", 1},
        Change{"Symbol", "Event MiniSlot", R"("MiniSlotRewardTypes":\s*\[)",
               R"("MiniSlotRewardTypes":[0,99,2)", "mode MiniSlot", "ExitButton", 0},
        Change{"Prize", "Event Plinko", R"(("ProgressRewards":[^{]*\{[^{]*"Reward":\s*)\{[^{}]*\})", "$1null",
               "mode Plinko", "ExitButton", 0}),
    [](const auto& info) { return info.param.Name; });

}
