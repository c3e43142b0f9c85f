#include "tools/simulator/SimulationLog.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "foundation/files/Data.hpp"
#include "tools/api/SimulationBuildingBuyData.hpp"
#include "tools/api/SimulationCustomData.hpp"
#include "tools/api/SimulationGameEventData.hpp"
#include "tools/api/SimulationGameModeData.hpp"
#include "tools/api/SimulationMiniSlotData.hpp"
#include "tools/api/SimulationPlinkoData.hpp"
#include "tools/api/SimulationSettingsData.hpp"
#include "tools/api/SimulationSummaryData.hpp"
#include "tools/api/SimulationTurnData.hpp"

#include <fmt/core.h>

namespace Tools {

using namespace engine;

namespace {

template <class... Records>
Json RecordJson(const SimulationLogData& data) {
    Json json;
    const auto write = [&]<class Record>(const Record* record) {
        if (record)
            json = ToJson(*record);
    };
    (write(dynamic_cast<const Records*>(&data)), ...);
    return json;
}

// The log shows rewards as plain values.
void RemoveClassNames(Json& json) {
    if (json.is_object())
        json.erase("BreedReward");
    for (auto& part : json)
        if (part.is_structured())
            RemoveClassNames(part);
}

std::string RecordText(const SimulationLogData& data) {
    Json record = RecordJson<SimulationBuildingBuyData, SimulationCustomData, SimulationGameEventData,
                             SimulationGameModeData, SimulationMiniSlotData, SimulationPlinkoData,
                             SimulationSettingsData, SimulationSummaryData, SimulationTurnData>(data);
    RemoveClassNames(record);
    return record.dump(2);
}

}

std::string SimulationLogName(int run, DateTime time) {
    const int hours = int((time - time.Date()) / std::chrono::hours(1));
    const std::string text = time.Text(); // "2026-12-23 18:30:00"
    return fmt::format("GameSimulation_{}_{:02}_{:02}_{:04}_{:02}_{}_{}", run, time.Day(), time.Month(),
                       time.Year(), (hours + 11) % 12 + 1, text.substr(14, 2), text.substr(17, 2));
}

SimulationLog::SimulationLog() : _draftFile(Foundation::Data::FileDataPath() / "GameSimulation.draft") {
    std::filesystem::create_directories(_draftFile.parent_path());
    _draft.open(_draftFile);
}

SimulationLog::~SimulationLog() {
    _draft.close();
    std::error_code notThere;
    std::filesystem::remove(_draftFile, notThere);
}

void SimulationLog::Add(const SimulationLogData& record) { _draft << ",\n" << RecordText(record); }

void SimulationLog::Write(const std::vector<std::shared_ptr<SimulationLogData>>& firstRecords,
                          const std::string& name) {
    std::ofstream file(_draftFile.parent_path() / (name + ".json"));
    const char* separator = "[\n";
    for (const auto& record : firstRecords)
        file << std::exchange(separator, ",\n") << RecordText(*record);
    _draft.flush();
    if (std::ifstream records(_draftFile); records.peek() != std::ifstream::traits_type::eof())
        file << records.rdbuf();
    file << "\n]\n";
}

}
