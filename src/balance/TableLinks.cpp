#include "balance/TableLinks.hpp"

#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "logging/Log.hpp"

#include <regex>
#include <set>

namespace Balance {

using Foundation::ParseExtension;

std::vector<TableLink> TableLinks::All() {
    std::vector<TableLink> all;
    const auto folder = engine::ContentFolder() / "config/balance/links";
    if (!std::filesystem::exists(folder))
        return all;
    for (const auto& file : std::filesystem::directory_iterator(folder)) {
        const engine::Config<TableLinksConfig> config("balance/links/" + file.path().stem().string());
        all.insert(all.end(), config->Links.begin(), config->Links.end());
    }
    return all;
}

void TableLinks::TellUnknownNames(const TableLink& link, const std::vector<TableCells>& rows,
                                  const std::vector<TableCells>& named) {
    std::set<std::string> known;
    for (const TableCells& row : named)
        for (std::string& name : ParseExtension::TryParseToStringArray(row.Text(link.By)))
            known.insert(std::move(name));
    if (rows.size() == 1 && rows[0].Text(link.Column).empty())
        Log::Balance::Warn("{}, {}: it names no row of {}", rows[0].Place(), link.Column, link.Names);
    for (const TableCells& row : rows)
        for (const std::string& name : ParseExtension::TryParseToStringArray(row.Text(link.Column)))
            if (!known.contains(name))
                Log::Balance::Warn("{}, {}: {} has no {} \"{}\"", row.Place(), link.Column, link.Names,
                                   link.By, name);
}

void TableLinks::TellMissingFiles(const TableLink& link, const std::vector<TableCells>& rows) {
    const std::filesystem::path files(link.Names);
    for (const TableCells& row : rows)
        for (const std::string& name : ParseExtension::TryParseToStringArray(row.Text(link.Column)))
            if (!std::filesystem::exists(
                    engine::ContentFile(files.parent_path().string(), name, files.extension().string())))
                Log::Balance::Warn("{}, {}: content/{} has no \"{}\"", row.Place(), link.Column, link.Names,
                                   name);
}

void TableLinks::TellOddForms(const TableLink& link, const std::vector<TableCells>& rows) {
    const std::regex form(link.Form);
    for (const TableCells& row : rows)
        if (const std::string text(row.Text(link.Column));
            !ParseExtension::IsFieldEmpty(text) && !std::regex_match(text, form))
            Log::Balance::Warn("{}, {}: \"{}\" is none of {}", row.Place(), link.Column, text, link.Form);
}

}
