#pragma once

#include "foundation/csv/CsvTables.hpp"

namespace GameServers {

using Table = Foundation::CsvTable;
using Tables = Foundation::CsvTables;
using Foundation::ParseCsv;
using Foundation::ReadTables;
using Foundation::WriteCsv;

// The answer that carries them.
std::string BalanceDocument(const Tables& tables);

}
