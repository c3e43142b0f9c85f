#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/config/Config.hpp"
#include "features/hunt/DuckActor.hpp"
#include "features/hunt/DuckHuntConfig.hpp"
#include "features/hunt/DuckHuntPartyGameSceneComponentsProvider.hpp"

namespace Features::Hunt {

// Which layout of ducks the last hunt had. It outlives the hunts, so that they differ.
struct DuckHuntSpawnPointsScenario final : engine::Object {
    std::size_t Index = 0;
};

// Puts the ducks on the pond and knows which of them can still be shot.
class DuckHuntPartySpawner final : public engine::Object {
public:
    void SpawnDucks();
    const std::vector<engine::Ref<DuckActor>>& Ducks() const { return _ducks; }
    void UnRegisterDuck(const DuckActor& duck);

private:
    DuckActor& SpawnDuck(const DuckSpawnPoint& point);

    engine::Config<DuckHuntConfig> _config;
    std::vector<engine::Ref<DuckActor>> _ducks;
    engine::Inject<DuckHuntSpawnPointsScenario> _scenario;
    engine::Inject<Boot::ISceneService<DuckHuntPartyGameSceneComponentsProvider>> _sceneService;
};

}
