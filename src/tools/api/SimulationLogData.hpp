#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Tools {

// One line of a simulated run's log.
struct SimulationLogData {
    virtual ~SimulationLogData() = default;
    std::string Description;
};
BOOST_DESCRIBE_STRUCT(SimulationLogData, (), (Description))

}
