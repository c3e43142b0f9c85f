#include "features/autobattle/mode/AutoBattleResourceLoadState.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Together.hpp"
#include "features/autobattle/mode/AutoBattlePlayerPrepareState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleResourceLoadState::Enter(CancellationToken token) {
    constexpr double patience = 3; // seconds; a picture that takes longer comes when it comes
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    std::vector<SpriteHandle> pictures{_levels->Levels.at(battle.LevelIndex).Ground};
    for (const AutoBattleEnemySaveData& enemy : battle.EnemiesSaveData)
        pictures.push_back(_enemies->GetAutoBattleEnemyConfiguration(enemy.MonsterName).Picture);
    Sprites::Prepare(pictures);
    const double end = FrameLoop::Current().Time() + patience;
    co_await Until([&] { return Sprites::AreReady(pictures) || FrameLoop::Current().Time() > end; }, token);
    co_await EnterNext<AutoBattlePlayerPrepareState>(token);
}

}
