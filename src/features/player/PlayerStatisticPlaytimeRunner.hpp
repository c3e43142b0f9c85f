#pragma once

#include "backend/INakamaService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"

namespace Features::Player {

// Counts the minutes that the game runs.
class PlayerStatisticPlaytimeRunner final : public engine::Object {
public:
    // Until the project ends, or the server fails.
    engine::Task<> Process();

private:
    engine::Task<bool> IsServerThere(engine::CancellationToken token);

    engine::Inject<IPlayerStatisticManipulateDataService> _playerStatisticManipulateDataService;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<engine::Scope> _scope;
};

}
