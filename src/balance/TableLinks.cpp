/*
 * Holds the given tables against the links of all files in the links folder. For each link,
 * KnownBy first makes a test for known names; then the cells that the link covers are split into
 * names, and each name is put to that test. A name that fails becomes a warning in the log.
 */
#include "balance/TableLinks.hpp"

#include "engine/config/Config.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <functional>
#include <regex>
#include <set>

namespace Balance {

using Foundation::ParseExtension;

namespace {

using Tables = std::vector<TableLinks::Rows>;

std::vector<TableLink> AllLinks() {
    std::vector<TableLink> all;
    const auto folder = engine::ContentFolder() / "config/balance/links";
    if (!std::filesystem::exists(folder))
        return all;
    for (const auto& file : std::filesystem::directory_iterator(folder)) {
        // The stem is the address: a file "Duck.json" is read as "balance/links/Duck".
        const engine::Config<TableLinksConfig> config("balance/links/" + file.path().stem().string());
        all.insert(all.end(), config->Links.begin(), config->Links.end());
    }
    return all;
}

const std::vector<TableCells>* FindRows(const Tables& tables, const std::string& name) {
    const auto table = std::ranges::find_if(
        tables, [&](const TableLinks::Rows& each) { return IsSameName(each.first, name); });
    return table == tables.end() ? nullptr : &table->second;
}

std::set<std::string> NamesIn(const std::vector<TableCells>& rows, const std::string& column) {
    std::set<std::string> names;
    for (const TableCells& row : rows)
        for (std::string& name : ParseExtension::TryParseToStringArray(row.Text(column)))
            names.insert(std::move(name));
    return names;
}

// Of the records in the list that the file holds.
std::set<std::string> NamesInFile(const std::string& address, const std::string& member) {
    std::set<std::string> names;
    if (const auto file = engine::ReadFile(engine::ContentFolder() / (address + ".json")))
        for (const engine::Json& record : engine::ParseJson(*file).front())
            names.insert(record.value(member, ""));
    return names;
}

using IsKnown = std::function<bool(const std::string& name)>;

// None when the table that the link names is missing, which its feature tells.
IsKnown KnownBy(const TableLink& link, const Tables& tables) {
    // The first of these that is set decides: Form, then By; with neither, Names stands for files.
    // A Form has to match the whole text.
    if (!link.Form.empty())
        return
            [form = std::regex(link.Form)](const std::string& text) { return std::regex_match(text, form); };
    if (link.By.empty())
        return [files = std::filesystem::path(link.Names)](const std::string& name) {
            return std::filesystem::exists(
                engine::ContentFile(files.parent_path().string(), name, files.extension().string()));
        };
    const auto* rows = FindRows(tables, link.Names);
    const auto names = rows ? NamesIn(*rows, link.By) : NamesInFile(link.Names, link.By);
    // A table that is there but names nothing still gives a test, which then refuses every name.
    // The set is copied into the test because that outlives this call.
    return !rows && names.empty() ? IsKnown()
                                  : [names](const std::string& name) { return names.contains(name); };
}

std::vector<TableCells::Cell> LinkedCells(const TableLink& link, const TableCells& row) {
    if (link.After.empty())
        return {{link.Column, std::string(row.Text(link.Column))}};
    std::vector<TableCells::Cell> linked;
    // Starts at 1 because each cell is judged by the one before it: with After "Spawn", the cells
    // "Spawn", "Duck", "3" give only "Duck".
    for (std::size_t index = 1; index < row.Cells().size(); ++index)
        if (row.Cells()[index - 1].second == link.After)
            linked.push_back(row.Cells()[index]);
    return linked;
}

void TellUnknown(const TableLink& link, const TableCells& row, const IsKnown& isKnown) {
    for (const auto& [column, text] : LinkedCells(link, row))
        for (const std::string& name : ParseExtension::TryParseToStringArray(text))
            if (!isKnown(name))
                Log::Balance::Warn("{}, {}: \"{}\" is none of {}{} {}", row.Place(), column, name, link.Form,
                                   link.Names, link.By);
}

void Check(const TableLink& link, const Tables& tables) {
    const IsKnown isKnown = KnownBy(link, tables);
    if (!isKnown)
        return;
    const auto* linked = FindRows(tables, link.Table);
    // Told once, at the first row, since a column without names gives TellUnknown nothing to tell.
    // A missing or empty table is passed over.
    if (linked && !linked->empty() && !link.IsOptional && NamesIn(*linked, link.Column).empty())
        Log::Balance::Warn("{}, {}: no row has a name here", linked->front().Place(), link.Column);
    // Comparing addresses works because FindRows points into this same vector and the loop takes
    // references; a copied pair would never match.
    for (const auto& [name, rows] : tables)
        if (&rows == linked || !link.After.empty())
            for (const TableCells& row : rows)
                TellUnknown(link, row, isKnown);
}

}

void TableLinks::Check(const std::vector<Rows>& tables) {
    for (const TableLink& link : AllLinks())
        Balance::Check(link, tables);
}

}
