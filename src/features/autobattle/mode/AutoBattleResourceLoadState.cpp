#include "features/autobattle/mode/AutoBattleResourceLoadState.hpp"

#include "engine/drawing/ReadPictures.hpp"
#include "features/autobattle/mode/AutoBattlePlayerPrepareState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleResourceLoadState::Enter(CancellationToken token) {
    constexpr double patience = 3; // seconds
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    std::vector<SpriteHandle> pictures{_levels->Levels.at(battle.LevelIndex).Ground};
    for (const AutoBattleEnemySaveData& enemy : battle.EnemiesSaveData)
        pictures.push_back(_enemies->GetAutoBattleEnemyConfiguration(enemy.MonsterName).Picture);
    co_await ReadPictures(std::move(pictures), patience, token);
    co_await EnterNext<AutoBattlePlayerPrepareState>(token);
}

}
