#pragma once

#include "balance/RowsBy.hpp"
#include "foundation/tables/TableRow.hpp"

#include <algorithm>
#include <set>
#include <vector>

namespace Balance {

void TellRepeatedRow(std::string_view table, std::size_t index, std::string_view column);
void TellMissingRow(std::string_view table, int wanted, int nearest);

// The rows of one balance table in the document's order. A feature derives its container from it and adds the
// look-ups that it needs:
//     class GiftContainer final : public Balance::TableContainer<GiftData> {
//     public:
//         static constexpr const char* TableName = "Gifts.Definition";
//         using TableContainer::TableContainer;
//         const GiftData* Get(int day) const { return FindBy(&GiftData::Day, day); }
//     };
template <class RowRecord>
class TableContainer : public Foundation::GoogleSheetsDataContainer {
public:
    using Row = RowRecord;

    explicit TableContainer(std::vector<Row> rows) : _rows(std::move(rows)) {}

    const std::vector<Row>& Rows() const { return _rows; }

protected:
    // The first row whose member has this value; none when there is no such row.
    template <class Value, class Owner>
    const Row* FindBy(Value Owner::* member, const std::type_identity_t<Value>& value) const {
        for (const Row& row : _rows)
            if (row.*member == value)
                return &row;
        return nullptr;
    }
    // The same for tables in which a later row takes the place of an earlier one.
    template <class Value, class Owner>
    const Row* FindLastBy(Value Owner::* member, const std::type_identity_t<Value>& value) const {
        const auto row = std::ranges::find(_rows.rbegin(), _rows.rend(), value, member);
        return row == _rows.rend() ? nullptr : &*row;
    }
    // For a table with rows for each kingdom or level, which is never empty. A gap is told once.
    template <class Owner>
    const Row& NearestBy(int Owner::*member, int number) const {
        const Row* nearest = NearestRow(_rows, member, number);
        if (nearest->*member != number && _toldGaps.insert(number).second)
            TellMissingRow(Table, number, nearest->*member);
        return *nearest;
    }

    // Keeps one row for each value of the member: the last, in the place of the first.
    template <class Value, class Owner>
    static std::vector<Row> LastOfEach(Value Owner::* member, std::vector<Row> rows) {
        std::vector<Row> kept;
        for (Row& row : rows)
            if (const auto same = std::ranges::find(kept, row.*member, member); same != kept.end())
                *same = std::move(row);
            else
                kept.push_back(std::move(row));
        return kept;
    }

    // For tables with one row for each value of the member: a second one is told and left out.
    template <class Value, class Owner>
    static std::vector<Row> OneOfEach(std::string_view table, Value Owner::* member, std::vector<Row> rows) {
        std::vector<Row> kept;
        for (std::size_t index = 0; index < rows.size(); ++index)
            if (std::ranges::find(kept, rows[index].*member, member) != kept.end())
                TellRepeatedRow(table, index, NameOf(member));
            else
                kept.push_back(std::move(rows[index]));
        return kept;
    }

private:
    template <class Value, class Owner>
    static std::string_view NameOf(Value Owner::* member) {
        Row row{};
        const auto described =
            std::ranges::find_if(engine::TypeOf<Row>().Members,
                                 [&](const engine::Member& each) { return each.In(&row) == &(row.*member); });
        return described->Name;
    }

    std::vector<Row> _rows;
    mutable std::set<int> _toldGaps;
};

}
