#pragma once

#include "balance/GameConfigContainer.hpp"

namespace Balance {

struct GameConfig {
    static constexpr const char* FileName = "backend/GameConfig";

    // For testers who have chosen no balance version yet.
    int BalanceVersion = 0;
};
BOOST_DESCRIBE_STRUCT(GameConfig, (), (BalanceVersion))

class IGameConfigProvider {
public:
    virtual ~IGameConfigProvider() = default;
    virtual const Balance::GameConfig& GameConfig() const = 0;
    // The row of "Balance.Game"; all zero until the balance document has come.
    virtual const Balance::GameConfigData& GameConfigData() const = 0;
    virtual void Construct(Balance::GameConfigData gameConfigData) = 0;
};

}
