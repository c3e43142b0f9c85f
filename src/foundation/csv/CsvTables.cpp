#include "foundation/csv/CsvTables.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"

#include <algorithm>

namespace Foundation {

using engine::Json;

CsvTable ParseCsv(std::string_view text) {
    if (text.starts_with("\xEF\xBB\xBF"))
        text.remove_prefix(3); // the mark that spreadsheet programs put in front
    CsvTable rows;
    std::vector<std::string> row;
    std::string cell;
    bool isQuoted = false;
    const auto endRow = [&] {
        row.push_back(std::exchange(cell, {}));
        if (row.size() > 1 || !row[0].empty())
            rows.push_back(std::move(row));
        row.clear();
    };
    for (std::size_t place = 0; place < text.size(); ++place) {
        const char letter = text[place];
        if (isQuoted) {
            if (letter != '"')
                cell += letter;
            else if (place + 1 < text.size() && text[place + 1] == '"')
                cell += text[++place];
            else
                isQuoted = false;
        } else if (letter == '"')
            isQuoted = true;
        else if (letter == ',')
            row.push_back(std::exchange(cell, {}));
        else if (letter == '\n')
            endRow();
        else if (letter != '\r')
            cell += letter;
    }
    if (!cell.empty() || !row.empty())
        endRow();
    return rows;
}

std::string WriteCsv(const CsvTable& table) {
    std::string text;
    for (const auto& row : table) {
        for (std::size_t column = 0; column < row.size(); ++column) {
            std::string cell = row[column];
            if (cell.find_first_of(",\"\n") != std::string::npos) {
                for (auto place = cell.find('"'); place != std::string::npos;
                     place = cell.find('"', place + 2))
                    cell.insert(place, 1, '"');
                cell = '"' + cell + '"';
            }
            text += (column == 0 ? "" : ",") + cell;
        }
        text += '\n';
    }
    return text;
}

namespace {

void Append(CsvTable& table, CsvTable rows, const std::filesystem::path& file) {
    if (table.empty())
        table = std::move(rows);
    else if (rows.empty() || rows[0] != table[0])
        throw std::runtime_error(file.string() + " has other columns than the rest of its table");
    else
        table.insert(table.end(), rows.begin() + 1, rows.end());
}

}

CsvTables ReadTables(const std::filesystem::path& folder) {
    std::vector<std::filesystem::path> files;
    if (std::filesystem::exists(folder))
        for (const auto& file : std::filesystem::recursive_directory_iterator(folder))
            if (file.path().extension() == ".csv")
                files.push_back(file.path());
    // The folder's own come first, then the features' in the order of their names.
    std::ranges::sort(files, {},
                      [](const auto& file) { return std::pair(std::ranges::distance(file), file.string()); });
    CsvTables tables;
    for (const auto& file : files)
        Append(tables[file.stem().string()], ParseCsv(engine::ReadFile(file).value_or("")), file);
    return tables;
}

Json JsonOf(const CsvTables& tables) {
    Json document = Json::object();
    for (const auto& [name, rows] : tables) {
        Json table = Json::array();
        for (std::size_t index = 1; index < rows.size(); ++index) {
            Json row = Json::object();
            for (std::size_t column = 0; column < std::min(rows[0].size(), rows[index].size()); ++column)
                row[rows[0][column]] = rows[index][column];
            table.push_back(std::move(row));
        }
        document[name] = std::move(table);
    }
    return document;
}

}
