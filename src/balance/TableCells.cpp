/*
 * Looks up and clears a row's cells by column name, with all name comparisons going through
 * IsSameName.
 */
#include "balance/TableCells.hpp"

#include <algorithm>

namespace Balance {

namespace {

// Only A to Z are changed; other bytes must match exactly.
char Lower(char letter) { return letter >= 'A' && letter <= 'Z' ? char(letter - 'A' + 'a') : letter; }

}

bool IsSameName(std::string_view left, std::string_view right) {
    return std::ranges::equal(left, right, {}, Lower, Lower);
}

const std::string* TableCells::Find(std::string_view column) const {
    const auto cell = std::ranges::find_if(
        _cells, [&](const Cell& candidate) { return IsSameName(candidate.first, column); });
    return cell == _cells.end() ? nullptr : &cell->second;
}

// The cell stays with an empty text, so Find still returns it and the column doesn't count as
// missing.
void TableCells::Clear(std::string_view column) {
    for (auto& [name, text] : _cells)
        if (IsSameName(name, column))
            text.clear();
}

std::string_view TableCells::Text(std::string_view column) const {
    const std::string* text = Find(column);
    return text ? std::string_view(*text) : std::string_view();
}

}
