#pragma once

#include "features/plinko/states/PlinkoState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Plinko {

// Says what the player does now. A ball whose flight was cut off falls again first.
class PlinkoResolveGameLoopState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
