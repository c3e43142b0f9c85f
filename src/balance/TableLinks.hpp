#pragma once

#include "balance/TableCells.hpp"
#include "engine/reflection/Describe.hpp"

namespace Balance {

// A column whose cells something else knows, so that a misspelt one is found.
struct TableLink {
    std::string Table, Column;
    std::string After;       // instead of both: in all tables, the cell after each with this text
    std::string Names;       // a table, a list such as "config/autobattle/Enemies", or files: "art/*.webp"
    std::string By;          // the column of that table or list
    std::string Form;        // instead of both, where only the code knows the texts; without their blanks
    bool IsOptional = false; // no row needs a name here
};
BOOST_DESCRIBE_STRUCT(TableLink, (), (Table, Column, After, Names, By, Form, IsOptional))

// Each feature has a file with its own below content/config/balance/links.
struct TableLinksConfig {
    std::vector<TableLink> Links;
};
BOOST_DESCRIBE_STRUCT(TableLinksConfig, (), (Links))

// A misspelt name reads like any other text, and only its feature would miss what it names.
struct TableLinks {
    using Rows = std::pair<std::string, std::vector<TableCells>>; // of a table
    // Tells the cells of all these tables that nothing knows.
    static void Check(const std::vector<Rows>& tables);
};

}
