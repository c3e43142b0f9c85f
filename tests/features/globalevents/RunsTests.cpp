#include "support/WholeGame.hpp"

#include <fmt/format.h>

using testing::HasSubstr;
using testing::IsEmpty;

namespace {

// What becomes of running events when the calendar, the tables or the date change.
class RunsTests : public WholeGame {
protected:
    static constexpr const char* Today = "2030-05-05 12:00:00";

    RunsTests() {
        Play("tutorial off");
        Server.Line().Server.SetTable("OfferCalendar.MainVersion",
                                      "GameContentType,GameContentID,DateStart,DateEnd,Context");
        SetRuns({"2030-05-04"});
    }
    // Three days of each event from each of these days on.
    void SetRuns(const std::vector<std::string>& days) {
        std::string rows = "GameContentType,GameContentID,DateStart,DateEnd,Context";
        for (const std::string& day : days) {
            const auto start = engine::DateTime::Parse(day + " 00:00:00").value();
            const std::string dates =
                start.Text() + "," + (start + std::chrono::days(3) - std::chrono::seconds(1)).Text();
            for (const char* run : {"Bar,Hearts,{},eventbar/Hearts", "Plinko,Plinko_Weekend,{},",
                                    "MagicNumber,Magic_20,{},", "MiniSlot,Slot_Crown,{},"})
                rows += "\n" + fmt::format(fmt::runtime(run), dates);
        }
        Server.Line().Server.SetTable("EventsCalendar.MainVersion", rows);
    }
    void StartAt(const std::string& time) {
        Play("clock " + time);
        Game->Restart(true);
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        Run(4);
    }
    std::string Stored(const char* key) {
        return Server.Line().Server.StoredObject("Event", key).value_or("");
    }
    // As if he had played: 7 of what each event counts.
    void Gather() {
        for (const auto& [key, member] : Points)
            Server.Line().Server.StoreObject(
                "Event", key,
                std::regex_replace(Stored(key), std::regex(fmt::format(R"("{}":\d+)", member)),
                                   fmt::format(R"("{}":7)", member)));
    }
    // In the runs that began on this day.
    std::vector<int> Gathered(const std::string& day = "2030-05-04") {
        std::vector<int> gathered;
        for (const auto& [key, member] : Points) {
            const std::string text = Stored(key);
            std::smatch run;
            std::regex_search(text, run, std::regex(R"("Run":"\S+ )" + day));
            const std::string name = fmt::format(R"("{}":)", member);
            gathered.push_back(std::atoi(text.c_str() + text.rfind(name, run.position()) + name.size()));
        }
        return gathered;
    }

    static inline const std::vector<std::pair<const char*, const char*>> Points{
        {"EventBar", "EventCounter"},
        {"Plinko", "AmountTickets"},
        {"MagicNumber", "CurrentCountPoints"},
        {"MiniSlot", "Spin"}};
    const std::vector<int> Nothing = std::vector(Points.size(), 0), Seven = std::vector(Points.size(), 7);
};

TEST_F(RunsTests, GoOnWhenTheirRowsMove) {
    StartAt(Today);
    EXPECT_EQ(Gathered(), Nothing);
    Gather();
    for (const char* day : {"2030-05-03", "2030-05-05", "2030-05-04"}) {
        SetRuns({day});
        StartAt(Today);
        EXPECT_THAT(Play("event"), HasSubstr("Plinko"));
        EXPECT_EQ(Gathered(), Seven) << day;
    }
    SetRuns({"2030-05-07"});
    StartAt("2030-05-07 12:00:00");
    EXPECT_EQ(Gathered("2030-05-07"), Nothing) << "another run";
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RunsTests, ArePickedUpAgainAfterAStartUnderAWrongDate) {
    SetRuns({"2000-01-01", "2030-05-04", "2031-01-01"});
    StartAt(Today);
    Gather();
    for (const char* wrong : {"2031-01-02 12:00:00", "2000-01-01 00:00:10"}) {
        StartAt(wrong);
        EXPECT_EQ(Gathered(std::string(wrong).starts_with("2031") ? "2031-01-01" : "2000-01-01"), Nothing);
        StartAt(Today);
        EXPECT_EQ(Gathered(), Seven) << wrong;
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RunsTests, LeaveTheirCurrencyAloneWhileTheCalendarLacksThem) {
    StartAt(Today);
    Play("server wallet plinko_balls 180");
    SetRuns({});
    StartAt(Today);
    Run(5);
    EXPECT_THAT(Play("server wallet plinko_balls"), HasSubstr("180"));
    SetRuns({"2030-05-04"});
    StartAt(Today);
    EXPECT_THAT(Play("server wallet plinko_balls"), HasSubstr("180"));
    StartAt("2030-05-08 12:00:00");
    Run(5);
    EXPECT_THAT(Play("server wallet plinko_balls"), testing::Not(HasSubstr("180"))) << "they are coins now";
}

// His machine never sleeps, and he plays until the second day.
TEST_F(RunsTests, ComeToWhoHasLeftTheGameOpenForDays) {
    StartAt(Today);
    const auto now = engine::DateTime::Parse(Today).value();
    for (int minutes = 0; minutes <= 25 * 60; minutes += 20) {
        Play("clock " + (now + std::chrono::minutes(minutes)).Text());
        Run(1);
    }
    EXPECT_FALSE(Log.Has("it begins anew"));
    Run(31 * 60);
    EXPECT_FALSE(Log.Has("it begins anew")) << "nobody is there";
    Play("tap DeckView");
    Run(5);
    EXPECT_TRUE(Log.Has("it begins anew"));
}

TEST_F(RunsTests, OpenTheirWindowsOnceForWhoComesBackAfterDays) {
    StartAt(Today);
    Play("clock 2030-05-08 12:00:00");
    Run(0.1);
    EXPECT_TRUE(Log.Has("it begins anew")) << "what they open now, the start would open again";
}

TEST_F(RunsTests, LeaveAWindowOpenForWhoComesBackAfterDays) {
    StartAt(Today);
    Play("panel SettingsPanel");
    Play("clock 2030-05-08 12:00:00");
    Run(10);
    EXPECT_FALSE(Log.Has("it begins anew"));
    Play("tap SettingsPanel/Window/CloseButton");
    Run(5);
    EXPECT_TRUE(Log.Has("it begins anew"));
}

// The records are of a version that remembered only what could owe something.
TEST_F(RunsTests, PayWhatTheyOweThoughNothingDefinesThemAnyMore) {
    constexpr const char* bag = R"([{"BreedReward":"MoneyReward","MoneyRewardAmount":1000}])";
    struct Case {
        int Kind;
        const char *Key, *Record;
    };
    const std::vector<Case> cases{
        {6, "Plinko", R"({"PlinkoSaveData":{"ID":"RUN","BagRewards":BAG}})"},
        {7, "MiniSlot", R"({"MiniSlotSaveData":{"ID":"RUN","MoneyReward":1000}})"},
        {8, "EventBar", R"({"Id":"RUN","EventBarSaveData":{"EventCounter":150},"MultiplierPoints":1})"},
        {9, "AutoBattle", R"({"AutoBattleSaveData":{"AutoBattleID":"RUN","BagRewards":BAG}})"},
        {15, "KingdomBoom", R"({"StorageData":{"Id":"RUN","Kingdom":1}})"}, // which he has finished
    };
    Play("table EventBarTable.Rewards /dev/null");
    Play("table EventBarTable.Rewards Hearts,1,100,Money,1000,,");
    Play("table CoefficientBalance.Game 2,1,1");
    Play("table KingdomBoom.RewardBundles Weekend,Money,1000,None,-,None,-");
    SetRuns({});
    StartAt(Today);
    auto& server = Server.Line().Server;
    server.StoreObject("PlayerSaveData", "Player",
                       std::regex_replace(*server.StoredObject("PlayerSaveData", "Player"),
                                          std::regex(R"("CurrentBiomeNumber":1)"),
                                          R"("CurrentBiomeNumber":2)"));
    for (const Case& each : cases) {
        const auto fill = [](std::string text, const char* word, const std::string& value) {
            return std::regex_replace(text, std::regex(word), value);
        };
        const std::int64_t coins = server.Balance("money");
        server.StoreObject("Event", each.Key,
                           fill(fill(each.Record, "RUN", "Gone 2030-05-01 00:00:00"), "BAG", bag));
        server.StoreObject("Event", "OpenRuns",
                           fmt::format(R"({{"Runs":[{{"GameContentType":{},"GameContentID":"Gone",
                "StartDate":"2030-05-01T00:00:00","EndDate":"2030-05-03T23:59:59","Context":""}}]}})",
                                       each.Kind));
        for (int start = 0; start < 2; ++start) {
            StartAt(Today);
            EXPECT_TRUE(RunUntilPaid());
            Run(1);
        }
        EXPECT_EQ(server.Balance("money"), coins + 1000) << each.Key;
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

}
