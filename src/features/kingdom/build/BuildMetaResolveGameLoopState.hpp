#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/kingdom/build/BuildMetaState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Kingdom {

// The first visit is a guided one.
class BuildMetaResolveGameLoopState final : public BuildMetaState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
