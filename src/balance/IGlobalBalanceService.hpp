#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/tables/TableRow.hpp"

#include <stdexcept>

namespace Balance {

// Every number of the game that stands in a balance table.
class IGlobalBalanceService {
public:
    virtual ~IGlobalBalanceService() = default;
    // Fetches the tables from the server; before that, Get must not be called. The player's saves may load
    // meanwhile: they tell which version of the tables he gets.
    virtual engine::Task<> Initialize(engine::Task<> saves) = 0;
    // None when the table is missing or broken, which the log tells. A container that several tables share
    // has no TableName: the caller says which he wants.
    template <class Container>
    const Container* Get(std::string_view key = Container::TableName) {
        return dynamic_cast<const Container*>(
            Find(key, [](const Foundation::GoogleSheetsDataContainer& container) {
                return dynamic_cast<const Container*>(&container) != nullptr;
            }));
    }
    virtual int BalanceVersion() const = 0;
    // Takes effect at the next start.
    virtual void ChangeBalanceVersion(int version) = 0;

protected:
    using IsWanted = bool (*)(const Foundation::GoogleSheetsDataContainer&);
    virtual const Foundation::GoogleSheetsDataContainer* Find(std::string_view key, IsWanted isWanted) = 0;
};

// For who can't go on without the table.
template <class Container>
const Container& TableOf(IGlobalBalanceService& balance, std::string_view name = Container::TableName) {
    if (const auto* table = balance.Get<Container>(name))
        return *table;
    throw std::out_of_range("The balance table " + std::string(name) + " is missing");
}

}
