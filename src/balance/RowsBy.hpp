#pragma once

#include <algorithm>
#include <vector>

namespace Balance {

// The rows whose member has this value, in their order.
template <class Row, class Value, class Owner>
std::vector<Row> RowsBy(const std::vector<Row>& rows, Value Owner::* member,
                        const std::type_identity_t<Value>& value) {
    std::vector<Row> found;
    std::ranges::copy_if(rows, std::back_inserter(found),
                         [&](const Row& row) { return row.*member == value; });
    return found;
}

// The row with the greatest number up to this one, or the first of all; none where there is no row.
template <class Row, class Owner>
const Row* NearestRow(const std::vector<Row>& rows, int Owner::*member, int number) {
    const Row* nearest = rows.empty() ? nullptr : &rows.front();
    for (const Row& row : rows)
        if (row.*member <= number && (nearest->*member > number || nearest->*member < row.*member))
            nearest = &row;
    return nearest;
}

}
