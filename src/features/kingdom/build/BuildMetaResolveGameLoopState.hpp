#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Kingdom {

// The first visit is a guided one.
class BuildMetaResolveGameLoopState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
