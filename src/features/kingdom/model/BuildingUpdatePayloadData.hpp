#pragma once

#include "engine/reflection/Describe.hpp"

#include <optional>
#include <string>

namespace Features::Kingdom {

// Tells the server which building a step raises or breaks. The members are named as they stand in the JSON.
struct BuildingUpdatePayloadData {
    int index = 0;
    int expected_level = 0;
    std::optional<std::string> destroyer_id; // none when it is built
};
BOOST_DESCRIBE_STRUCT(BuildingUpdatePayloadData, (), (index, expected_level, destroyer_id))

}
