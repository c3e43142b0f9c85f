#pragma once

#include "foundation/tables/TableRow.hpp"

#include <functional>
#include <memory>
#include <string>

namespace BackEnd {

// Turns the balance document into tables that know their rows. Which tables there are is the features'
// knowledge, so the parser stands above this folder and is handed in.
class IBalanceParser {
public:
    virtual ~IBalanceParser() = default;
    virtual void Initialize(const std::string& json) = 0;
    // None when the table is missing or broken.
    virtual Foundation::GoogleSheetsDataContainer* Get(const std::string& key) = 0;
};

// Makes a parser for one balance version.
using BalanceParserFactory = std::function<std::unique_ptr<IBalanceParser>(int version)>;

}
