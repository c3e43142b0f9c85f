#pragma once

#include "features/plinko/states/PlinkoGameLoopState.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Plinko {

// In each run a hand shows where the first ball is dropped.
class PlinkoTutorialGameLoopState final : public PlinkoGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void OnPointerDown(int indexTarget, const engine::CancellationToken& token) override;

    engine::Ref<Foundation::Actor> _hand;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
