#pragma once

#include "balance/TableContainer.hpp"

#include <stdexcept>

namespace Balance {

// A table with one row for each level of a feature, in its column CardLevel.
template <class RowRecord>
class LevelContainer : public TableContainer<RowRecord> {
public:
    explicit LevelContainer(std::vector<RowRecord> rows) : TableContainer<RowRecord>(std::move(rows)) {
        for (const RowRecord& row : this->Rows())
            if (this->FindBy(&RowRecord::CardLevel, row.CardLevel) != &row)
                throw std::invalid_argument("two rows are for level " + std::to_string(row.CardLevel));
    }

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
