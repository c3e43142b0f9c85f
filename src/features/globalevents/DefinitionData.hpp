#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::GlobalEvents {

// What the definition rows of all kinds of timed content have in common.
struct DefinitionData {
    std::string ID;
    // The first kingdom in which it starts.
    int StartLocationNumber = 0;
    // The first kingdom in which it is loaded.
    int WarmupLocationNumber = 0;
};
BOOST_DESCRIBE_STRUCT(DefinitionData, (), (ID, StartLocationNumber, WarmupLocationNumber))

}
