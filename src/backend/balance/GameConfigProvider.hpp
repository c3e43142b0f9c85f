#pragma once

#include "backend/balance/IGameConfigProvider.hpp"
#include "engine/config/Config.hpp"

namespace BackEnd {

class GameConfigProvider final : public engine::Object, public IGameConfigProvider {
public:
    const BackEnd::GameConfig& GameConfig() const override { return *_gameConfig; }
    const BackEnd::GameConfigData& GameConfigData() const override { return _gameConfigData.value(); }
    void Construct(BackEnd::GameConfigData gameConfigData) override { _gameConfigData = gameConfigData; }

private:
    engine::Config<BackEnd::GameConfig> _gameConfig{"backend/GameConfig"};
    std::optional<BackEnd::GameConfigData> _gameConfigData;
};

}
