#pragma once

#include "backend/balance/GameConfigData.hpp"

namespace BackEnd {

struct GameConfig {
    // Taken when a tester's player has not chosen a version yet.
    int BalanceVersion = 0;
};
BOOST_DESCRIBE_STRUCT(GameConfig, (), (BalanceVersion))

// The settings of the game as a whole, from its files and from the balance document.
class IGameConfigProvider {
public:
    virtual ~IGameConfigProvider() = default;
    virtual const BackEnd::GameConfig& GameConfig() const = 0;
    // Known once the balance document is loaded; an error before.
    virtual const BackEnd::GameConfigData& GameConfigData() const = 0;
    virtual void Construct(BackEnd::GameConfigData gameConfigData) = 0;
};

}
