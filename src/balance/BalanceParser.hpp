#pragma once

#include "balance/BalanceTables.hpp"

#include <map>

namespace Balance {

// Holds the balance document and turns each table into its container when it is first asked for. The document
// can name, for each balance version, tables that take the place of others.
class BalanceParser {
public:
    using Container = Foundation::GoogleSheetsDataContainer;
    using IsWanted = bool (*)(const Container&);

    explicit BalanceParser(int version) : _version(version) {}

    // Raises JsonError for a text that is no document.
    void Initialize(std::string_view payload);
    // With the tables that the game brings along.
    void InitializeFromContent();
    // None, and a line in the log, for a table that is missing, broken or of another kind.
    const Container* Get(std::string_view key, IsWanted isWanted);

    std::vector<std::string> TableNames() const;

private:
    void Prepare();
    void ReadVersions();
    void FillGaps();
    void CheckLinks() const;
    std::string_view WantedName(std::string_view key) const;
    engine::Json* FindTable(std::string_view name) const;
    BalanceTables::Container Process(std::string_view key, std::string_view name,
                                     const engine::Json& table) const;

    const int _version;
    std::shared_ptr<engine::Json> _tables;
    std::map<std::string, std::string, std::less<>> _replacements;
    std::map<std::string, BalanceTables::Container, std::less<>> _cachedContainers;
};

}
