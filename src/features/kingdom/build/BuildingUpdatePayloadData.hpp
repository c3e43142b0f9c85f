#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Kingdom {

// Tells the server which building a payment raises. The members are named as they stand in the JSON.
struct BuildingUpdatePayloadData {
    int index = 0;
    int expected_level = 0;
};
BOOST_DESCRIBE_STRUCT(BuildingUpdatePayloadData, (), (index, expected_level))

}
