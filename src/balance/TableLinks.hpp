#pragma once

#include "balance/TableCells.hpp"
#include "engine/reflection/Describe.hpp"

namespace Balance {

// A column whose cells name rows of another table, by one of its columns, or, without By, files in a folder
// of content, such as "templates".
struct TableLink {
    std::string Table, Column;
    std::string Names, By;
};
BOOST_DESCRIBE_STRUCT(TableLink, (), (Table, Column, Names, By))

// Each feature has a file with its own below content/config/balance/links.
struct TableLinksConfig {
    std::vector<TableLink> Links;
};
BOOST_DESCRIBE_STRUCT(TableLinksConfig, (), (Links))

struct TableLinks {
    static std::vector<TableLink> All();
    // A misspelt name reads like any other text, and only its feature would miss what it names.
    static void TellUnknownNames(const TableLink& link, const std::vector<TableCells>& rows,
                                 const std::vector<TableCells>& named);
    static void TellMissingFiles(const TableLink& link, const std::vector<TableCells>& rows);
};

}
