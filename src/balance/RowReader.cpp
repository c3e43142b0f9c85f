/*
 * Looks over the cells of a whole table before its rows become records, and tells in the log what
 * is unlikely to be meant. Check walks through the record's members in their described order and
 * chooses the test by each member's type. Most tests only warn, but CheckText and CheckAmount can
 * empty a cell through Drop, so the later read doesn't meet the refused text again. ReadRow uses
 * the same Drop for whatever a read still refuses, and then tries that row once more.
 */
#include "balance/RowReader.hpp"

#include "logging/Log.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <algorithm>

namespace Balance {

using engine::Type;
using Foundation::CellFormatError;
using Foundation::ParseExtension;
using Rewards::MainRewardType;

namespace {

// Looks through lists to the type of their elements, so one check serves a single value and a list
// of them. Null when there is no enumeration.
const Type* EnumerationIn(const Type& type) {
    if (type.Kind == Type::Kinds::Enumeration)
        return &type;
    return type.Kind == Type::Kinds::List ? EnumerationIn(*type.Element()) : nullptr;
}

// By its name or by its number.
bool IsValue(const Type& enumeration, const std::string& text) {
    return enumeration.ValueOf(text) ||
           std::ranges::any_of(enumeration.Values, [&text](const engine::EnumValue& known) {
               // Numbers are compared as texts: "7" matches the value 7, but "07" doesn't.
               return std::to_string(known.Value) == text;
           });
}

bool IsText(const Type& type) { return type.Kind == Type::Kinds::Text; }

// The member's own name is the column unless the record's list of names gives another.
std::string_view ColumnOf(const engine::Member& member, std::span<const Foundation::ColumnName> names) {
    const auto renamed = std::ranges::find(names, member.Name, &Foundation::ColumnName::Member);
    return renamed == names.end() ? std::string_view(member.Name) : renamed->Column;
}

}

void RowReader::Check(std::vector<TableCells>& cells, const Type& row, Names names) {
    const engine::Member* last = nullptr;
    for (const engine::Member& member : row.Members) {
        const std::string_view column = ColumnOf(member, names);
        const Type& type = *member.OfType();
        const Type* enumeration = EnumerationIn(type);
        // A text counts as an amount only directly after a MainRewardType member, so the order in
        // which a record describes its members matters. RewardType followed by RewardValue is such
        // a pair.
        const bool isAmount = last && last->OfType() == &engine::TypeOf<MainRewardType>() && IsText(type);
        TellMissing(cells, column);
        // Amounts are left out here because CheckAmount judges each of them by the kind beside it,
        // not by the rest of the column.
        if (IsText(type) && !isAmount)
            CheckText(cells, column);
        for (TableCells& each : cells)
            if (enumeration)
                TellUnknownNames(each, column, *enumeration);
            else if (&type == &engine::TypeOf<engine::DateTime>())
                TellUnreadableDate(each, column);
            else if (type.Kind == Type::Kinds::List && type.Element()->Kind == Type::Kinds::Real)
                CheckShares(each, column);
            else if (isAmount)
                CheckAmount(each, ColumnOf(*last, names), column);
        last = &member;
    }
}

void RowReader::TellUnknownNames(const TableCells& cells, std::string_view column, const Type& type) {
    for (const std::string& name : ParseExtension::TryParseToStringArray(cells.Text(column)))
        if (!IsValue(type, name))
            Log::Balance::Warn("{}, {}: {} has no value \"{}\", it reads as none", cells.Place(), column,
                               type.Name, name);
}

void RowReader::TellUnreadableDate(const TableCells& cells, std::string_view column) {
    const std::string_view text = cells.Text(column);
    if (!ParseExtension::IsFieldEmpty(text) && !engine::DateTime::Parse(text))
        Log::Balance::Warn("{}, {}: \"{}\" is no date, as \"2026-12-23 18:30:00\" is one", cells.Place(),
                           column, text);
}

// Whoever means none writes "-" where all other rows have something, or there is no other.
void RowReader::TellForgotten(const std::vector<TableCells>& cells) {
    if (cells.empty())
        return;
    // Read calls this before the other checks, so cells that Drop empties later aren't taken for
    // forgotten ones. The columns come from the first row.
    for (const auto& [column, text] : cells.front().Cells()) {
        if (IsSameName(column, "Context")) // an empty one means the usual look
            continue;
        const auto isForgotten = [&column](const TableCells& row) {
            const std::string* cell = row.Find(column);
            // A row that lacks the column doesn't count, only one that has it and left it empty.
            return cell && cell->empty();
        };
        if (std::ranges::count_if(cells, isForgotten) == 1)
            Log::Balance::Warn("{}, {}: it is the only empty cell of its column",
                               std::ranges::find_if(cells, isForgotten)->Place(), column);
    }
}

void RowReader::TellMissing(const std::vector<TableCells>& cells, std::string_view column) {
    const auto has = [column](const TableCells& row) { return row.Find(column) != nullptr; };
    // One row with the column is enough. Otherwise it is told once, under the place of the first
    // row, and not for every row.
    if (!cells.empty() && std::ranges::none_of(cells, has))
        Log::Balance::Warn("{}, {}: the table has no such column, it counts as empty", cells.front().Place(),
                           column);
}

// Where all others have an amount, a single word is a slip of the finger.
void RowReader::CheckText(std::vector<TableCells>& cells, std::string_view column) {
    TableCells* odd = nullptr;
    std::optional<CellFormatError> problem;
    int amounts = 0, words = 0;
    for (TableCells& each : cells)
        try {
            if (!ParseExtension::IsFieldEmpty(each.Text(column))) {
                each.Read(column, &ParseExtension::TryParseToAmount);
                ++amounts;
            }
        } catch (const CellFormatError& error) {
            ++words;
            odd = &each;
            // The error is copied because Drop has to wait until the whole column is counted.
            problem.emplace(error);
        }
    // Cells of "100", "250" and one refused word give two amounts and one word, so the word is
    // dropped. With a second word, or only one amount, the column passes as plain text.
    if (words == 1 && amounts > 1)
        Drop(*odd, *problem);
}

// A part that is no number reads as 0.
void RowReader::CheckShares(TableCells& cells, std::string_view column) {
    for (const std::string& part : ParseExtension::TryParseToStringArray(cells.Text(column)))
        try {
            // The result isn't needed; the call is made for the error it may raise.
            ParseExtension::TryParseToShare(part);
        } catch (const CellFormatError& error) {
            Log::Balance::Warn("{}, {}: {}, it reads as 0", cells.Place(), column, error.what());
        }
}

void RowReader::CheckAmount(TableCells& cells, std::string_view kind, std::string_view amount) {
    if (cells.Text(kind).empty() && !ParseExtension::IsFieldEmpty(cells.Text(amount)))
        Log::Balance::Warn("{}, {}: it is empty, though {} is \"{}\"", cells.Place(), kind, amount,
                           cells.Text(amount));
    // For kinds that aren't counted the text may be something other than a number, so it is left
    // alone.
    if (!Rewards::IsCounted(ParseExtension::TryParseToEnum<MainRewardType>(cells.Text(kind))))
        return;
    if (ParseExtension::IsFieldEmpty(cells.Text(amount)))
        return Log::Balance::Warn("{}, {}: it is empty, though {} is {}", cells.Place(), amount, kind,
                                  cells.Text(kind));
    try {
        // Read adds the column's name to the error, and Drop needs it to find the cell.
        cells.Read(amount, &ParseExtension::TryParseToAmount);
    } catch (const CellFormatError& error) {
        Drop(cells, error);
    }
}

void RowReader::Drop(TableCells& cells, const CellFormatError& error) {
    // This also ends the loop in ReadRow: each retry follows the clearing of a filled cell, and a
    // refusal of an empty or lacking one goes on to the caller.
    if (cells.Text(error.Column).empty())
        throw error; // nothing that could be left out
    Log::Balance::Error("{}, {}, it counts as empty", cells.Place(), error.what());
    cells.Clear(error.Column);
}

}
