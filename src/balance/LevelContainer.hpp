#pragma once

#include "balance/TableContainer.hpp"

namespace Balance {

// A table with one row for each level of a feature, in its column CardLevel.
template <class RowRecord>
class LevelContainer : public TableContainer<RowRecord> {
public:
    static constexpr bool MayBeEmpty = false;

    LevelContainer(std::string_view table, std::vector<RowRecord> rows)
        : TableContainer<RowRecord>(this->OneOfEach(table, &RowRecord::CardLevel, std::move(rows))) {}

protected:
    const RowRecord& RowOf(int cardLevel) const { return this->NearestBy(&RowRecord::CardLevel, cardLevel); }
};

}
