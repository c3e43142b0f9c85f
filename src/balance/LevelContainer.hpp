#pragma once

#include "balance/TableContainer.hpp"

#include <stdexcept>

namespace Balance {

// A table with one row for each level of a feature, in its column CardLevel.
template <class RowRecord>
class LevelContainer : public TableContainer<RowRecord> {
public:
    LevelContainer(std::string_view table, std::vector<RowRecord> rows)
        : TableContainer<RowRecord>(this->OneOfEach(table, &RowRecord::CardLevel, std::move(rows))) {}

protected:
    // An error when the level has no row.
    const RowRecord& RowOf(int cardLevel) const {
        if (const RowRecord* row = this->FindBy(&RowRecord::CardLevel, cardLevel))
            return *row;
        throw std::out_of_range(std::string(engine::TypeName<RowRecord>()) + " has no row for level " +
                                std::to_string(cardLevel));
    }
};

}
