#include "engine/storage/Files.hpp"
#include "gameserver/GameServer.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

#include <sstream>
#include <unistd.h>

using namespace GameServers;
using engine::DateTime;
using testing::HasSubstr;
using testing::Not;

namespace {

constexpr const char* events = "EventsCalendar.MainVersion";
constexpr const char* offers = "OfferCalendar.MainVersion";

class CalendarTests : public testing::Test {
protected:
    CalendarTests() { std::filesystem::create_directories(Folder); }
    ~CalendarTests() override { std::filesystem::remove_all(Folder); }

    void Plan(const std::string& rows) {
        engine::WriteFile(Folder / "picnic.csv",
                          "Calendar,GameContentType,GameContentID,Every,FirstDay,LastDay,Context\n" + rows);
    }
    // What a server has that is started at this time.
    std::string At(DateTime now, const std::string& table = events) {
        return Start(now, Folder)->TableText(table);
    }
    static std::unique_ptr<GameServer> Start(DateTime now, const std::filesystem::path& calendar) {
        return std::make_unique<GameServer>(
            GameServerSettings{.CalendarFolder = calendar, .Clock = [now] { return now; }});
    }

    const std::filesystem::path Folder = testing::TempDir() + "calendar-" + std::to_string(getpid());
};

TEST_F(CalendarTests, HasTheSameDatesWheneverItIsRead) {
    Plan("Events,Plinko,Weekend,Week,6,7,balls\nOffers,OfferPack,End,Month,30,31,\n");
    // 2030-05-04 is a Saturday.
    const std::string weekend = "Plinko,Weekend,2030-05-04 00:00:00,2030-05-05 23:59:59,balls\n";
    for (const DateTime now :
         {DateTime(2030, 5, 2), DateTime(2030, 5, 4), DateTime(2030, 5, 5, 23, 59, 59), DateTime(2030, 6, 1)})
        EXPECT_THAT(At(now), HasSubstr(weekend)) << now.Text();
    EXPECT_THAT(At({2030, 5, 31}, offers), HasSubstr("End,2030-05-30 00:00:00,2030-05-31 23:59:59"));
    EXPECT_THAT(At({2030, 4, 30}, offers), HasSubstr("End,2030-04-30 00:00:00,2030-04-30 23:59:59"));
    EXPECT_THAT(At({2030, 3, 2}, offers), Not(HasSubstr("2030-02"))) << "February has no such days";
}

TEST_F(CalendarTests, GivesWayToRowsSetByHand) {
    Plan("Events,Plinko,Balls,Week,1,7,\nEvents,MagicNumber,Number,Week,1,7,\n");
    const auto server = Start({2030, 5, 4}, Folder);
    server->SetRow(events, "Plinko,Mine,2030-05-04 00:00:00,2030-05-05 00:00:00,");
    EXPECT_THAT(server->TableText(events), Not(HasSubstr("Balls")));
    EXPECT_THAT(server->TableText(events), HasSubstr("Mine"));
    EXPECT_THAT(server->TableText(events), HasSubstr("Number"));
}

TEST_F(CalendarTests, LeavesOutWhatIsNoRow) {
    LogCapture log;
    Plan("Events,Plinko,Never,Year,1,1,\nEvents,Plinko,Eighth,Week,6,8,\nEvents,Plinko\n"
         "Events,Plinko,Good,Week,1,7,\n");
    const std::string table = At({2030, 5, 4});
    EXPECT_THAT(table, HasSubstr("Good"));
    EXPECT_THAT(table, Not(testing::ContainsRegex("Never|Eighth")));
}

TEST_F(CalendarTests, NeverBringsFourNewThingsOnOneDay) {
    std::map<std::string, std::set<std::string>> startsOfDays;
    for (int month = 1; month <= 12; ++month) {
        const auto server = Start({2030, month, 28}, PROJECT_FOLDER "/content/calendar");
        for (const char* table : {events, offers}) {
            std::istringstream lines(server->TableText(table));
            for (std::string line; std::getline(lines, line);) {
                const auto cells = ParseCsv(line).at(0);
                if (cells.size() > 3)
                    startsOfDays[cells[2].substr(0, 10)].insert(cells[0] + " " + cells[1]);
            }
        }
    }
    ASSERT_FALSE(startsOfDays.empty());
    for (const auto& [day, starts] : startsOfDays)
        EXPECT_LE(starts.size(), 3) << day << ": " << testing::PrintToString(starts);
}

}
