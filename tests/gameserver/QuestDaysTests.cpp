#include "gameserver/Calendar.hpp"

#include <fmt/format.h>
#include <gmock/gmock.h>

#include <set>

using namespace GameServers;
using engine::DateTime;

namespace {

constexpr engine::TimeSpan day = std::chrono::days(1);
constexpr const char* events = "EventsCalendar.MainVersion";

// What anybody can do, with the event that it needs.
const std::map<std::string, std::string> eventsOfQuests{{"Login", ""},
                                                        {"BlackJackCard", ""},
                                                        {"Attack", ""},
                                                        {"OpenDoor", ""},
                                                        {"KillDuck", ""},
                                                        {"OpenChest", ""},
                                                        {"CollectableCards", "Collectable"},
                                                        {"UseSpinSlot", "MiniSlot"},
                                                        {"BonusSlot", "MiniSlot"},
                                                        {"UsePlinkoToken", "Plinko"},
                                                        {"BattlerAttack", "Battler"},
                                                        {"BattlerWin", "Battler"},
                                                        {"BattlerClear", "Battler"}};

// All weeks of achievements that the calendars plan until the days of weeks and months meet as before, and
// those of newcomers, which begin on any day.
class QuestDays : public testing::Test {
protected:
    struct Week {
        DateTime Start;
        std::string ID;
        bool IsNewcomers = false;
    };

    QuestDays() {
        const DateTime first(2027, 1, 1), last(2055, 1, 1);
        const Calendar calendar(PROJECT_FOLDER "/content/calendar");
        for (DateTime now = first; now < last; now += 100 * day)
            calendar.AddTo(_tables, now);
        for (const auto& run : RowsOf(events)) {
            const DateTime start = *DateTime::Parse(run[2]), end = *DateTime::Parse(run[3]);
            if (run[0] == "Achievements")
                Weeks.push_back({start, run[1]});
            for (DateTime date = start.Date(); date < end; date += day)
                _eventsOfDays[{run[0], date}] = run[1];
        }
        for (const auto& run : RowsOf("LocalEvents.Definition"))
            for (DateTime date = first; run[0] == "Achievements" && date < last - 7 * day; date += day)
                Weeks.push_back({date, run[1], true});
    }

    std::span<const std::vector<std::string>> RowsOf(const std::string& table) const {
        return std::span(_tables.at(table)).subspan(1);
    }
    int FirstKingdom(const std::string& kind, const std::string& id) const {
        for (const auto& row : RowsOf(kind == "Battler" ? "Battler.Battler" : kind + ".Definition"))
            if (row[0] == id)
                return std::stoi(row[1]);
        return 0;
    }
    bool CanBeDone(const std::string& quest, int goal, int dayOfWeek, const Week& week) const {
        if (quest == "UpgradeBuilding")
            return week.IsNewcomers; // others may have built all
        const auto event = eventsOfQuests.find(quest);
        if (event == eventsOfQuests.end() || (quest == "Login" && goal > dayOfWeek))
            return false;
        if (event->second.empty())
            return true;
        const auto run = _eventsOfDays.find({event->second, week.Start.Date() + (dayOfWeek - 1) * day});
        return run != _eventsOfDays.end() &&
               FirstKingdom(event->second, run->second) <= FirstKingdom("Achievements", week.ID);
    }

    std::vector<Week> Weeks;

private:
    Tables _tables = ReadTables(PROJECT_FOLDER "/content/tables");
    std::map<std::pair<std::string, DateTime>, std::string> _eventsOfDays; // by their kinds
};

TEST_F(QuestDays, LetEachAchievementBeDone) {
    std::map<std::string, std::string> impossible; // with the first week in which it is
    ASSERT_FALSE(Weeks.empty());
    for (const Week& week : Weeks)
        for (const auto& row : RowsOf("Achievements.Quests"))
            if (row[1] == week.ID && !CanBeDone(row[3], std::stoi(row[4]), std::stoi(row[2]), week))
                impossible.try_emplace(fmt::format("{}, day {}: {} {}", row[1], row[2], row[3], row[4]),
                                       week.Start.Text());
    EXPECT_THAT(impossible, testing::IsEmpty());
}

}
