#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"

namespace Features::Collections {

struct CollectableDefinitionData : GlobalEvents::DefinitionData {
    // The first kingdom in which the album can be opened.
    int ActivateLocationNumber = 0;
};
BOOST_DESCRIBE_STRUCT(CollectableDefinitionData, (GlobalEvents::DefinitionData), (ActivateLocationNumber))

class CollectableDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<CollectableDefinitionData> {
public:
    static constexpr const char* TableName = "Collectable.Definition";

    explicit CollectableDefinitionContainer(std::vector<CollectableDefinitionData> rows)
        : DefinitionContainer(OneOfEach(TableName, &CollectableDefinitionData::ID, std::move(rows))) {}
};

}
