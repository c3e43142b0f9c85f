#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"

namespace Features::AutoBattle {

// Behind the cover the pictures of the level are read.
class AutoBattleResourceLoadState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Config<AutoBattleEnemiesConfiguration> _enemies;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

}
