#include "gameserver/Calendar.hpp"

#include "engine/base/DebugLog.hpp"

#include <algorithm>
#include <stdexcept>

namespace GameServers {

using engine::DateTime;
using engine::TimeSpan;

namespace {

constexpr TimeSpan day = std::chrono::days(1);
constexpr TimeSpan lookBack = 100 * day;
constexpr TimeSpan lookAhead = 2 * day;

}

Calendar::Calendar(const std::filesystem::path& folder) {
    for (const auto& [file, rows] : ReadTables(folder))
        for (std::size_t index = 1; index < rows.size(); ++index)
            try {
                _rows.push_back(ReadRow(rows[index]));
            } catch (const std::exception& error) {
                engine::DebugLog::Error("Row " + std::to_string(index) + " of the calendar " + file +
                                        " is left out: " + error.what());
            }
}

Calendar::Row Calendar::ReadRow(const std::vector<std::string>& cells) {
    static const std::map<std::string, std::string> tables{{"Events", "EventsCalendar.MainVersion"},
                                                           {"Offers", "OfferCalendar.MainVersion"}};
    static const std::map<std::string, Period> periods{{"Week", Period::Week}, {"Month", Period::Month}};
    const Row row{.Table = tables.at(cells.at(0)),
                  .GameContentType = cells.at(1),
                  .GameContentID = cells.at(2),
                  .Every = periods.at(cells.at(3)),
                  .FirstDay = std::stoi(cells.at(4)),
                  .LastDay = std::stoi(cells.at(5)),
                  .Context = cells.at(6)};
    if (row.FirstDay < 1 || row.LastDay < row.FirstDay || row.LastDay > (row.Every == Period::Week ? 7 : 31))
        throw std::out_of_range("its days are not in the " + cells[3]);
    return row;
}

void Calendar::AddTo(Tables& tables, DateTime now) const {
    for (const Row& row : _rows) {
        const TimeSpan longest = (row.Every == Period::Week ? 7 : 31) * day;
        DateTime next;
        for (DateTime period = StartOf(row.Every, now - lookBack); period < now + lookAhead; period = next) {
            next = StartOf(row.Every, period + longest);
            const DateTime start = period + (row.FirstDay - 1) * day;
            const DateTime end = std::min(period + row.LastDay * day, next) - std::chrono::seconds(1);
            if (start < end) // a short month may not have these days
                tables[row.Table].push_back(
                    {row.GameContentType, row.GameContentID, start.Text(), end.Text(), row.Context});
        }
    }
}

// The years are counted from a Monday.
DateTime Calendar::StartOf(Period period, DateTime time) {
    constexpr TimeSpan week = 7 * day;
    return period == Period::Week ? DateTime(time.SinceYearOne() / week * week)
                                  : DateTime(time.Year(), time.Month(), 1);
}

void Calendar::Forget(const std::string& table, const std::string& gameContentType) {
    std::erase_if(_rows, [&](const Row& row) {
        return row.Table == table && (gameContentType.empty() || row.GameContentType == gameContentType);
    });
}

}
