#include "gameserver/BalanceTables.hpp"

#include "engine/reflection/Json.hpp"

namespace GameServers {

std::string BalanceDocument(const Tables& tables) {
    return engine::Json{
        {"isSucceeded", true}, {"resultDescription", ""}, {"resultData", Foundation::JsonOf(tables)}}
        .dump();
}

}
