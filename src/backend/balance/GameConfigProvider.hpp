/*
 * Serves the settings of the engine's configuration beside those handed over from the balance
 * document.
 */
#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "engine/config/Config.hpp"

namespace BackEnd {

class GameConfigProvider final : public engine::Object, public Balance::IGameConfigProvider {
public:
    const Balance::GameConfig& GameConfig() const override { return *_gameConfig; }
    const Balance::GameConfigData& GameConfigData() const override { return _gameConfigData; }
    // Assigns in place, so references given out earlier show the new values.
    void Construct(Balance::GameConfigData gameConfigData) override { _gameConfigData = gameConfigData; }

private:
    engine::Config<Balance::GameConfig> _gameConfig;
    Balance::GameConfigData _gameConfigData;
};

}
