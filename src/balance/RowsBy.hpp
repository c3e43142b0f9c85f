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

}
