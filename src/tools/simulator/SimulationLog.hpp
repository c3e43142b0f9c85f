#pragma once

#include "engine/time/DateTime.hpp"
#include "tools/api/SimulationLogData.hpp"

#include <filesystem>
#include <fstream>
#include <memory>
#include <vector>

namespace Tools {

// "GameSimulation_0_23_12_2026_06_30_00", with the hours of a twelve-hour clock.
std::string SimulationLogName(int run, engine::DateTime time);

// What happens in a run, one object a record. Records go to a file at once, so that a run may have any
// length.
class SimulationLog {
public:
    SimulationLog();
    ~SimulationLog();
    SimulationLog(const SimulationLog&) = delete;
    SimulationLog& operator=(const SimulationLog&) = delete;

    void Add(const SimulationLogData& record);
    // Makes the run's file, beside those of earlier runs. The first records are known at the end only.
    void Write(const std::vector<std::shared_ptr<SimulationLogData>>& firstRecords, const std::string& name);

private:
    const std::filesystem::path _draftFile;
    std::ofstream _draft;
};

}
