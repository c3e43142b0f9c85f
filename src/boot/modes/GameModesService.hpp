#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/base/Object.hpp"

namespace Boot {

class GameModesService final : public engine::Object, public IGameModesService {
public:
    Place& BlackJack() override { return _blackJack; }
    Place& ObserveMeta() override { return _observeMeta; }
    Place& MoveMeta() override { return _moveMeta; }
    Place& BuildMeta() override { return _buildMeta; }
    Place& BiomeAttack() override { return _biomeAttack; }
    Place& DuckHunt() override { return _duckHunt; }
    Place& GatesRobbery() override { return _gatesRobbery; }
    Place& MiniSlot() override { return _miniSlot; }
    Place& Excavation() override { return _excavation; }
    Place& Plinko() override { return _plinko; }
    Place& AutoBattle() override { return _autoBattle; }
    engine::Event<const std::string&>& OnGameSceneInitialized() override { return _onGameSceneInitialized; }
    engine::Task<> WaitForInitializationOf(Place& (IGameModesService::*mode)(),
                                           engine::CancellationToken token) override;

private:
    Place _blackJack, _observeMeta, _moveMeta, _buildMeta, _biomeAttack, _duckHunt, _gatesRobbery, _miniSlot,
        _excavation, _plinko, _autoBattle;
    engine::Event<const std::string&> _onGameSceneInitialized;
};

}
