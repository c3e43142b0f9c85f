#include "tools/odds/ContentBalance.hpp"

#include "engine/storage/Files.hpp"
#include "gameserver/BalanceTables.hpp"

namespace Tools {

ContentBalance::ContentBalance() {
    _parser.Initialize(
        GameServers::BalanceDocument(GameServers::ReadTables(engine::ContentFolder() / "tables")));
}

}
