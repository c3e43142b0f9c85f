#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Hunt {

// The first hunt is a guided one.
class DuckHuntResolveGameLoopState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
