#include "balance/BalanceTables.hpp"

#include "logging/Log.hpp"

#include <algorithm>
#include <map>

namespace Balance {

using engine::Type;

namespace {

std::map<std::string, BalanceTables::Read, std::less<>>& Tables() {
    static auto* tables = new std::map<std::string, BalanceTables::Read, std::less<>>;
    return *tables;
}

const Type* EnumerationIn(const Type& type) {
    if (type.Kind == Type::Kinds::Enumeration)
        return &type;
    return type.Kind == Type::Kinds::List ? EnumerationIn(*type.Element()) : nullptr;
}

bool IsNumber(const std::string& text) {
    return text.find_first_not_of("0123456789", text.starts_with('-')) == std::string::npos;
}

}

void TellRepeatedRow(std::string_view table, std::size_t index) {
    Log::Balance::Error("Row {} of {} repeats an earlier one and is left out", index + 1, table);
}

void BalanceTables::Add(std::string_view name, Read read) {
    Tables().insert_or_assign(std::string(name), read);
}

BalanceTables::Read BalanceTables::Find(std::string_view name) {
    const auto table = Tables().find(name);
    return table == Tables().end() ? nullptr : table->second;
}

std::vector<std::string> BalanceTables::Names() {
    std::vector<std::string> names;
    for (const auto& [name, read] : Tables())
        names.push_back(name);
    return names;
}

void BalanceTables::ThrowInRow(std::size_t index, const std::exception& error) {
    throw Foundation::CellFormatError("row " + std::to_string(index + 1) + ", " + error.what());
}

void BalanceTables::WarnOfUnknownNames(const TableCells& cells, const Type& row,
                                       std::span<const Foundation::ColumnName> names) {
    for (const engine::Member& member : row.Members) {
        const Type* enumeration = EnumerationIn(*member.OfType());
        if (!enumeration)
            continue;
        const auto renamed = std::ranges::find(names, member.Name, &Foundation::ColumnName::Member);
        const std::string_view column = renamed == names.end() ? member.Name : renamed->Column;
        for (const std::string& name : Foundation::ParseExtension::TryParseToStringArray(cells.Text(column)))
            if (!enumeration->ValueOf(name) && !IsNumber(name))
                Log::Balance::Warn("{} has no value \"{}\", the cell in column {} reads as none",
                                   enumeration->Name, name, column);
    }
}

}
