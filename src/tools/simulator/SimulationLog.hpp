#pragma once

#include "engine/time/DateTime.hpp"
#include "tools/api/SimulationLogData.hpp"

#include <memory>
#include <vector>

namespace Tools {

using SimulationLog = std::vector<std::shared_ptr<SimulationLogData>>;

// "GameSimulation_0_23_12_2026_06_30_00", with the hours of a twelve-hour clock.
std::string SimulationLogName(int run, engine::DateTime time);
// One object a record, beside the logs of earlier runs.
void WriteSimulationLog(const SimulationLog& log, const std::string& name);

}
