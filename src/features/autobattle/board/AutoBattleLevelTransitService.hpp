#pragma once

#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "features/autobattle/board/AutoBattleBoardConfig.hpp"
#include "features/autobattle/board/AutoBattleGameSceneProvider.hpp"

namespace Features::AutoBattle {

// The levels on the screen: the one that is fought, and the way up to the next.
class AutoBattleLevelTransitService final : public engine::Object {
public:
    // As it is stored, at once.
    void ShowLevel();
    AutoBattleLevelProvider& Level() const { return *_level; }
    // The next level comes down from above.
    engine::Task<> TransitLevel(engine::CancellationToken token);

private:
    AutoBattleGameSceneProvider& Scene() const { return _sceneService->GameSceneComponentsProvider(); }
    void SpawnLevel(float height);

    engine::Ref<AutoBattleLevelProvider> _level;
    engine::Config<AutoBattleBoardConfig> _config;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

}
