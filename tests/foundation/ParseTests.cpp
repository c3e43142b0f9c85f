/*
 * Checks how text cells of a table become typed members of a struct. A map from column name to
 * text stands in for the table, and the reader asks it for one column after another, guided by the
 * struct's description. One test reads a full row with untidy but acceptable cells, the other
 * makes sure that a bad cell is reported with its column and text.
 */
#include "foundation/tables/TableRow.hpp"

#include <gmock/gmock.h>

#include <map>

using namespace Foundation;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

enum class Kind { None, Coins, Energy };
BOOST_DESCRIBE_ENUM(Kind, None, Coins, Energy)

struct Row {
    int Id = 0;
    Kind Type = Kind::None;
    std::int64_t Amount = 0;
    float Share = 0;
    bool IsOpen = false;
    std::vector<int> Levels;
    std::vector<float> Chances;
    engine::DateTime Start;
    std::optional<int> Limit;
};
BOOST_DESCRIBE_STRUCT(Row, (), (Id, Type, Amount, Share, IsOpen, Levels, Chances, Start, Limit))

Row Read(const std::map<std::string, std::string, std::less<>>& cells) {
    return ReadRow<Row>([&](std::string_view column) -> std::string_view {
        const auto place = cells.find(column);
        return place == cells.end() ? std::string_view() : place->second;
    });
}

}

namespace Foundation {
// Renames one column only: Id is read from "ID", and the other members use their own names.
constexpr ColumnName rowColumns[]{{"Id", "ID"}};
// A specialization has to stand in a namespace that encloses its template, so the unnamed
// namespace is closed before it and opened again after it.
template <>
inline constexpr std::span<const ColumnName> columnNames<Row>{rowColumns};
}

namespace {

TEST(TableRow, ReadsEachCellByItsMembersType) {
    const Row row = Read({{"ID", "1 234"},
                          {"Type", "Ener gy"},
                          {"Amount", "-7\u00A0000\u202F000"},
                          {"Share", " 1,5\u00A0"},
                          {"IsOpen", " TRUE"},
                          {"Levels", "2, 3,4"},
                          {"Chances", "2,x,-,"},
                          {"Start", "2026-12-23 18:30:00"},
                          {"Limit", "-"}});
    EXPECT_EQ(row.Id, 1234);
    EXPECT_EQ(row.Type, Kind::Energy);
    EXPECT_EQ(row.Amount, -7'000'000);
    EXPECT_EQ(row.Share, 1.5f);
    EXPECT_TRUE(row.IsOpen);
    EXPECT_THAT(row.Levels, ElementsAre(2, 3, 4));
    // An unreadable part of a float list becomes 0 and keeps its place: x, the dash and the empty
    // part after the last comma give three zeros.
    EXPECT_THAT(row.Chances, ElementsAre(2, 0, 0, 0));
    EXPECT_EQ(row.Start, engine::DateTime(2026, 12, 23, 18, 30, 0));
    EXPECT_FALSE(row.Limit);
    // Neither an unknown enum name nor a date without a time throws. The date falls back to its
    // default.
    EXPECT_EQ(Read({{"Type", "Gold"}, {"Start", "2026-12-23"}}).Start, engine::DateTime());
}

TEST(TableRow, NamesTheColumnOfACellThatDoesNotFit) {
    // A lone space is an error, although a missing column is not. 3000000000 exceeds a 32-bit int,
    // and lists of integers reject the empty parts and dashes that lists of floats accept.
    const std::vector<std::pair<std::string, std::string>> cells{
        {"ID", " "},        {"ID", "1.5"},     {"ID", "+-5"},      {"ID", "3000000000"},
        {"Amount", "many"}, {"IsOpen", "yes"}, {"Levels", "2,3,"}, {"Levels", "2,-"}};
    for (const auto& [column, cell] : cells) {
        try {
            Read({{column, cell}});
            // Reached only when nothing was thrown. An exception of another type is not caught
            // here and fails the test as well.
            ADD_FAILURE() << column << " " << cell;
        } catch (const CellFormatError& error) {
            EXPECT_THAT(error.what(), HasSubstr(column + ": \"" + cell));
        }
    }
}

}
