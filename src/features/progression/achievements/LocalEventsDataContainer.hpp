#pragma once

#include "balance/TableContainer.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Features::Progression {

// What the client starts by itself, whatever the calendar has.
struct LocalEventsData {
    GlobalEvents::ContentType GameContentType{};
    std::string GameContentID;
    std::string Context;
};
BOOST_DESCRIBE_STRUCT(LocalEventsData, (), (GameContentType, GameContentID, Context))

class LocalEventsDataContainer final : public Balance::TableContainer<LocalEventsData> {
public:
    static constexpr const char* TableName = "LocalEvents.Definition";
    explicit LocalEventsDataContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::GameContentType, std::move(rows))) {}
    const LocalEventsData* Get(GlobalEvents::ContentType type) const {
        return FindBy(&LocalEventsData::GameContentType, type);
    }
};

}
