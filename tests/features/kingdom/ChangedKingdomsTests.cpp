/*
 * Plays out what becomes of a saved game when the content or its records change between two
 * starts. A test puts the player into a kingdom with given levels, alters the config, the queue
 * table or a stored record, and compares kingdom and levels afterwards. Two of the tests also
 * lower a purse of their own by the price of each step and compare it with the stored money, so
 * that a lost or doubled charge shows.
 */
#include "kingdom/BuildingSite.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"

using namespace engine;
using namespace Features::Kingdom;
using Boot::GlobalState;
using testing::ElementsAreArray;

namespace {

using Buildings = std::vector<BiomeBuildingData>;

// What an update of the content does to a player who stands in the middle of a kingdom.
class ChangedKingdom : public BuildingSite {
protected:
    static constexpr std::int64_t money = 1'000'000'000;

    // levels is looked up by the building's Index and needs an entry for each building of the
    // kingdom, or at throws. Save makes them part of what the next start finds.
    void StartIn(int kingdom, const std::vector<int>& levels) {
        Start(money);
        Get<IBiomeService>().SetupNewBiome(kingdom, {});
        Run(1);
        for (auto& building : Get<IUpgradeStorage>().Data().ElementUpgradeData)
            building.Level = levels.at(std::size_t(building.Index));
        Get<IUpgradeStorage>().Save();
        Run(1);
    }
    void ComeBack() {
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
    int Kingdom() { return Get<IBiomeService>().GetCurrentKingdomLevel(); }
    std::vector<int> Levels() {
        std::vector<int> levels;
        for (const auto& building : Get<IUpgradeStorage>().Data().ElementUpgradeData)
            levels.push_back(building.Level);
        return levels;
    }
    // Raises a building and returns its price.
    std::int64_t Raise(int building) {
        // Read before the tap, because afterwards PriceForNextStep speaks of the following level.
        const std::int64_t price = Building(building).PriceForNextStep();
        Tap(building);
        WaitForBuilders();
        return price;
    }
    void ChangeBuildings(int kingdom, const std::function<void(Buildings&)>& change) {
        const std::string address = "kingdom/Kingdom" + std::to_string(kingdom);
        BiomeConfig config = *Config<BiomeConfig>(address);
        change(config.BiomeDataBuildMetaBiomeMapData.Buildings);
        Config<BiomeConfig>::Replace(address, std::move(config));
    }
    // missing is an alternation of row numbers such as 5|6. The first call keeps the full table in
    // _queue and later calls start from it, so removals don't add up, and a pattern without a
    // match, such as none, puts all rows back.
    void SetQueue(const std::string& missing) {
        const std::string rows =
            _queue.empty() ? Server.Line().Server.TableText("Main.KingdomsQueue") : _queue;
        _queue = rows;
        // The line break before the number and the comma after it bind the match to the whole
        // first cell: 5 takes out row 5 but not row 15.
        Server.Line().Server.SetTable("Main.KingdomsQueue",
                                      std::regex_replace(rows, std::regex("\n(" + missing + "),[^\n]*"), ""));
    }
    void ChangeRecord(const std::string& key, const std::string& part, const std::string& other) {
        const std::string record = Server.Line().Server.StoredObject("PlayerSaveData", key).value();
        const std::string changed = std::regex_replace(record, std::regex(part), other);
        // A pattern that finds nothing would leave the record whole and the test without meaning,
        // so it counts as a failure.
        ASSERT_NE(changed, record);
        Play("server set PlayerSaveData " + key + " " + changed);
    }

private:
    std::string _queue;
};

// With -1 the unsigned sum wraps around to size - 1, which cuts off the last level. With 1 a copy
// of the last level is added.
void ChangeLevels(Buildings& all, int change) {
    for (BiomeBuildingData& building : all)
        building.Levels.resize(building.Levels.size() + change, building.Levels.back());
}

struct Change {
    const char* Name;
    int Kingdom;
    std::function<void(Buildings&)> Apply;
    std::vector<int> Before, After;
};
void PrintTo(const Change& change, std::ostream* text) { *text << change.Name; }

class ChangedBuildings : public ChangedKingdom, public testing::WithParamInterface<Change> {};

TEST_P(ChangedBuildings, AreBuiltToTheEndFromWhereThePlayerWas) {
    const auto& [name, kingdom, change, before, after] = GetParam();
    StartIn(kingdom, before);
    std::int64_t purse = Stored("money");
    ChangeBuildings(kingdom, change);
    ComeBack();
    EXPECT_EQ(Kingdom(), kingdom);
    ASSERT_THAT(Levels(), ElementsAreArray(after));
    GoThere();
    purse -= Raise(0);
    ComeBack();
    EXPECT_EQ(Building(0).Level, 3);
    GoThere();
    // With a level less, the building cut from 4 to 3 is already finished and costs nothing more.
    // With a level more, the one at 4 has a further step to pay for.
    for (int building = 0; building < int(after.size()); ++building)
        while (!Building(building).IsFinished())
            purse -= Raise(building);
    EXPECT_EQ(Stored("money"), purse);
    Play("until NextButton 30");
}
INSTANTIATE_TEST_SUITE_P(
    Updates, ChangedBuildings,
    testing::Values(
        Change{"a building less", 7, [](Buildings& all) { all.pop_back(); }, {2, 4, 0, -1, 3}, {2, 4, 0, -1}},
        Change{"a building more",
               4,
               [](Buildings& all) { all.push_back(all.front()); },
               {2, 4, 0, -1},
               {2, 4, 0, -1, -1}},
        Change{"a level less",
               1,
               [](Buildings& all) { ChangeLevels(all, -1); },
               {2, 4, 0, -1, 3},
               {2, 3, 0, -1, 3}},
        Change{"a level more",
               9,
               [](Buildings& all) { ChangeLevels(all, 1); },
               {2, 4, 0, -1, 3},
               {2, 4, 0, -1, 3}}));

TEST_F(ChangedKingdom, IsBuiltOnWhileItsRowIsMissing) {
    StartIn(5, {2, 4, 0, -1, 3});
    std::int64_t purse = Stored("money");
    SetQueue("5");
    ComeBack();
    EXPECT_EQ(Kingdom(), 5);
    GoThere();
    purse -= Raise(4);
    SetQueue("none");
    ComeBack();
    EXPECT_EQ(Kingdom(), 5);
    EXPECT_THAT(Levels(), ElementsAreArray({2, 4, 0, -1, 4}));
    EXPECT_EQ(Stored("money"), purse);
}

TEST_F(ChangedKingdom, LeadsOverAGapInTheQueue) {
    // Set before the game starts, so that the queue leads from 4 straight to 7: what follows is
    // the next row, not the number plus one.
    SetQueue("5|6");
    StartIn(4, {4, 4, 4, 3});
    GoThere();
    Raise(3);
    Play("until NextButton 30");
    Run(1);
    Play("tap NextButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadMoveMetaState));
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Kingdom(), 7);
    EXPECT_THAT(Levels(), ElementsAreArray({-1, -1, -1, -1, -1}));
}

TEST_F(ChangedKingdom, IsFoundThoughARecordHasLostIt) {
    struct Case {
        const char *Key, *Part, *Other;
    };
    const std::vector<int> levels{2, 4, 0, -1, 3};
    StartIn(6, levels);
    // Each case spoils one of the two records, so that the other has to supply the kingdom.
    // Nothing is reset in between: the second and the sixth pattern find their field only if the
    // start before them has written it back.
    for (const auto& [key, part, other] : std::vector<Case>{
             {"Player", R"("BiomeData":\{[^}]*\},)", ""},
             {"Player", R"("BiomeData":\{[^}]*\})", R"("BiomeData":null)"},
             {"Player", R"("CurrentBiomeNumber":\d+)", R"("CurrentBiomeNumber":99)"},
             {"Player", R"("CurrentBiomeNumber":\d+)", R"("CurrentBiomeNumber":-3)"},
             {"Upgrade", R"("BiomeId":\d+,)", ""},
             {"Upgrade", R"("BiomeId":\d+,)", R"("BiomeId":99,)"},
         }) {
        SCOPED_TRACE(other);
        ChangeRecord(key, part, other);
        ComeBack();
        EXPECT_EQ(Kingdom(), 6);
        EXPECT_THAT(Levels(), ElementsAreArray(levels));
    }
    // Now both records name 99 and neither can correct the other. The levels must survive all the
    // same.
    ChangeRecord("Upgrade", R"("BiomeId":\d+)", R"("BiomeId":99)");
    ChangeRecord("Player", R"("CurrentBiomeNumber":\d+)", R"("CurrentBiomeNumber":99)");
    ComeBack();
    GoThere(); // and plays on
    EXPECT_THAT(Levels(), ElementsAreArray(levels));
}

}
