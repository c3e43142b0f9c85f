#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/base/Object.hpp"

#include <map>

namespace Boot {

class GameModesService final : public engine::Object, public IGameModesService {
public:
    Place& Of(GlobalState loadState) override { return _places[loadState]; }
    engine::Event<const std::string&>& OnGameSceneInitialized() override { return _onGameSceneInitialized; }
    engine::Task<> WaitForInitializationOf(GlobalState loadState, engine::CancellationToken token) override;
    engine::Task<Features::BlackJack::IBlackJackCustomRewardsScenarioService*>
    WaitForTableScenarios(engine::CancellationToken token) override;

private:
    std::map<GlobalState, Place> _places;
    engine::Event<const std::string&> _onGameSceneInitialized;
};

}
