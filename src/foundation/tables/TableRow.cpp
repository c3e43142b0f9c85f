/*
 * Fills a record from the cells of one table row, using the record's type description. ReadRow
 * finds the column for each member, and ReadCell picks the parser by the member's kind, calling
 * itself for the elements of lists and optionals. Parse errors pass through ReadRow, which adds
 * the column's name.
 */
#include "foundation/tables/TableRow.hpp"

#include <algorithm>

namespace Foundation {

using engine::Type;
using Kinds = Type::Kinds;

namespace {

void ReadCell(std::string_view cell, void* value, const Type& type) {
    switch (type.Kind) {
    case Kinds::Bool:
        *static_cast<bool*>(value) = ParseExtension::TryParseToBool(cell);
        break;
    case Kinds::Integer: {
        const std::int64_t number = ParseExtension::TryParseToAmount(cell);
        // The parser allows up to a trillion, so the member's own range is checked too:
        // 3,000,000,000 would pass the parser but not fit a member whose Highest is 2,147,483,647.
        if (number < type.Lowest || number > type.Highest)
            throw CellFormatError("\"" + std::string(cell) + "\" is too large");
        type.SetInteger(value, number);
        break;
    }
    case Kinds::Enumeration:
        type.SetInteger(value, ParseExtension::ParseEnum(cell, type));
        break;
    case Kinds::Real:
        type.SetReal(value, double(ParseExtension::TryParseToShare(cell)));
        break;
    case Kinds::Text:
        *static_cast<std::string*>(value) = cell;
        break;
    case Kinds::List: {
        const Type& element = *type.Element();
        // Append only adds, so earlier elements have to go first.
        type.Clear(value);
        if (element.Kind == Kinds::Real) {
            for (const float number : ParseExtension::TryParseToFloatArray(cell))
                element.SetReal(type.Append(value), double(number));
            break;
        }
        for (const std::string& part : ParseExtension::TryParseToStringArray(cell)) {
            // Read alone, "-" would count as 0. In "1,-,3" it throws instead, while a cell that is
            // only "-" gives an empty list.
            if (ParseExtension::IsFieldEmpty(part) && element.Kind == Kinds::Integer)
                throw CellFormatError("\"" + std::string(cell) + "\" has an empty part");
            ReadCell(part, type.Append(value), element);
        }
        break;
    }
    case Kinds::Optional:
        type.Clear(value);
        if (!ParseExtension::IsFieldEmpty(cell))
            ReadCell(cell, type.Append(value), *type.Element());
        break;
    default:
        if (&type == &engine::TypeOf<engine::DateTime>()) // tables know one form of dates alone
            *static_cast<engine::DateTime*>(value) = ParseExtension::StringToDateTime(cell);
        else if (type.FromText && !ParseExtension::IsFieldEmpty(cell))
            type.FromText(value, cell);
        break;
    }
}

}

void ReadRow(const Cells& cells, void* row, const Type& type, std::span<const ColumnName> names) {
    for (const engine::Member& member : type.Members) {
        // An entry pairing member "Price" with column "Cost" makes Price read from Cost; members
        // without an entry use their own name.
        const auto renamed = std::ranges::find(names, member.Name, &ColumnName::Member);
        const std::string_view column = renamed == names.end() ? member.Name : renamed->Column;
        const std::string_view cell = cells(column);
        try {
            ReadCell(cell, member.In(row), *member.OfType());
        } catch (const CellFormatError& error) {
            throw CellFormatError(column, error);
        }
    }
}

}
