#pragma once

#include "engine/time/DateTime.hpp"
#include "gameserver/BalanceTables.hpp"

namespace GameServers {

// Fills the calendars of timed content with what comes back every week or every month, so that something is
// on whenever the game is started. A run has the same dates at each start. The rows stand in one file a
// feature:
//     Calendar,GameContentType,GameContentID,Every,FirstDay,LastDay,Context
//     Events,Plinko,Plinko_1,Month,4,6,
// The first day begins at midnight, the last one ends with its last second; a week begins on Monday.
class Calendar {
public:
    Calendar() = default;
    explicit Calendar(const std::filesystem::path& folder);

    // Around this time: what has ended lately too, since its prizes may still have to be paid.
    void AddTo(Tables& tables, engine::DateTime now) const;
    // For a table of which all rows, or those of one kind, were set by hand.
    void Forget(const std::string& table, const std::string& gameContentType = {});

private:
    enum class Period { Week, Month };
    struct Row {
        std::string Table;
        std::string GameContentType;
        std::string GameContentID;
        Period Every{};
        int FirstDay = 0;
        int LastDay = 0;
        std::string Context;
    };
    // Raises an error for a row that names no days.
    static Row ReadRow(const std::vector<std::string>& cells);
    static engine::DateTime StartOf(Period period, engine::DateTime time);

    std::vector<Row> _rows;
};

}
