#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/time/DateTime.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <string>

namespace Features::GlobalEvents {

// One run of a piece of timed content, as the calendar has it.
struct EventCalendarData {
    ContentType GameContentType{};
    std::string GameContentID;
    engine::DateTime StartDate;
    engine::DateTime EndDate;
    // Free for the content; offers and the Event Bar keep the address of their configuration here.
    std::string Context;
};
BOOST_DESCRIBE_STRUCT(EventCalendarData, (), (GameContentType, GameContentID, StartDate, EndDate, Context))

// Tells this run from all others. Saves that belong to one run keep it.
inline std::string GenerateId(const EventCalendarData& run) {
    return run.GameContentID + " " + run.StartDate.Text();
}

}
