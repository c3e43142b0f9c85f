#pragma once

#include "balance/TableContainer.hpp"
#include "features/globalevents/EventCalendarData.hpp"

namespace Features::GlobalEvents {

// A calendar of timed content: one for events, one for offers.
class EventCalendarContainer final : public Balance::TableContainer<EventCalendarData> {
public:
    static constexpr const char* Events = "EventsCalendar.MainVersion";
    static constexpr const char* Offers = "OfferCalendar.MainVersion";

    using TableContainer::TableContainer;
    const std::vector<EventCalendarData>& Get() const { return Rows(); }
};

}

namespace Foundation {
inline constexpr ColumnName eventCalendarColumns[]{{"StartDate", "DateStart"}, {"EndDate", "DateEnd"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::GlobalEvents::EventCalendarData>{
    eventCalendarColumns};
}
