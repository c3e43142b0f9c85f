#pragma once

#include "balance/TableCells.hpp"
#include "engine/reflection/Describe.hpp"

namespace Balance {

// A column whose cells something else knows, so that a misspelt one is found.
struct TableLink {
    std::string Table, Column;
    std::string Names; // a table, a list such as "config/autobattle/Enemies", or files: "art/*.webp"
    std::string By;    // the column of that table or list
    std::string Form;  // instead of both, where only the code knows the texts: "Start Lucky|Second Lucky"
};
BOOST_DESCRIBE_STRUCT(TableLink, (), (Table, Column, Names, By, Form))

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
    static void TellOddForms(const TableLink& link, const std::vector<TableCells>& rows);
};

}
