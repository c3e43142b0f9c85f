#pragma once

#include "balance/TableContainer.hpp"
#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Boosters {

// What a reward's booster id stands for: one of the booster's types, from some kingdom on.
struct BoosterDefinitionData {
    std::string ID;
    std::string Type;
    int StartLocationNumber = 0;
};
BOOST_DESCRIBE_STRUCT(BoosterDefinitionData, (), (ID, Type, StartLocationNumber))

// Each booster has a table of its own.
class BoosterDefinitionContainer final : public Balance::TableContainer<BoosterDefinitionData> {
public:
    explicit BoosterDefinitionContainer(std::vector<BoosterDefinitionData> rows)
        : TableContainer(LastOfEach(&BoosterDefinitionData::ID, std::move(rows))) {}

    // The row of this id, or another one when there is none or the kingdom is too early for it. None only in
    // an empty table.
    const BoosterDefinitionData* Get(const std::string& id, int biomeNumber) const;
};

}
