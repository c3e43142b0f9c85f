#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Kingdom {

// Tells the server which building a step raises. The members are named as they stand in the JSON.
struct BuildingUpdatePayloadData {
    int index = 0;
    int expected_level = 0;
};
BOOST_DESCRIBE_STRUCT(BuildingUpdatePayloadData, (), (index, expected_level))

// The same for one that an attack breaks.
struct BuildingBreakPayloadData : BuildingUpdatePayloadData {
    std::string destroyer_id;
};
BOOST_DESCRIBE_STRUCT(BuildingBreakPayloadData, (BuildingUpdatePayloadData), (destroyer_id))

}
