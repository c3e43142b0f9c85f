#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/tables/TableRow.hpp"

#include <string>

namespace BackEnd {

// Gives every feature its balance tables by name, such as "Balance.Game".
class IGlobalBalanceService {
public:
    virtual ~IGlobalBalanceService() = default;
    // Once, at the start, after the player's saves are loaded and before anybody asks for a table.
    virtual engine::Task<> Initialize() = 0;
    // None when the table is missing, broken or of another kind.
    template <class Container>
    Container* Get(const std::string& key) {
        return dynamic_cast<Container*>(GetContainer(key));
    }
    virtual int BalanceVersion() const = 0;
    // Holds from the next start on.
    virtual void ChangeBalanceVersion(int version) = 0;

protected:
    virtual Foundation::GoogleSheetsDataContainer* GetContainer(const std::string& key) = 0;
};

}
