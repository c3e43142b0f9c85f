#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IFinishedKingdomState.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Kingdom {

// Lets the event's prize wait for the player at the table.
class KingdomBoomBuildMetaState final : public Foundation::State, public IFinishedKingdomState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<KingdomBoomService> _service;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
