#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "features/kingdom/build/BuildMetaPrepareState.hpp"

namespace Features::Kingdom {

// The player comes to his island. The steps up to the game loop wait for each other, so whoever enters the
// mode knows when its screen is there.
class BuildMetaBootstrapState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override {
        _sceneService->GameSceneComponentsProvider().EnableScene();
        return EnterNext<BuildMetaPrepareState>(token);
    }

private:
    engine::Inject<Boot::ISceneService<BuildMetaGameSceneComponentsProvider>> _sceneService;
};

}
