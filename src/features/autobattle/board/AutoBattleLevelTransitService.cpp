#include "features/autobattle/board/AutoBattleLevelTransitService.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleLevelTransitService::ShowLevel() {
    if (_level)
        _level->Holder().Destroy();
    Scene().LevelRoot->SetAnchoredPosition({});
    SpawnLevel(0);
}

void AutoBattleLevelTransitService::SpawnLevel(float height) {
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    _level = _config->Level.Instantiate<AutoBattleLevelProvider>(Scene().LevelRoot->Holder());
    _level->Holder().Rect()->SetAnchoredPosition({0, height});
    _level->Show(_levels->Levels.at(battle.LevelIndex));
    for (const AutoBattleEnemySaveData& enemy : battle.EnemiesSaveData)
        _level->SpawnEnemy(enemy);
}

Task<> AutoBattleLevelTransitService::TransitLevel(CancellationToken token) {
    const double seconds = _config->TransitSeconds;
    const Curve& curve = Scene().TransitCurve;
    RectTransform& root = *Scene().LevelRoot;
    const Ref<AutoBattleLevelProvider> previous = _level;
    const float height = previous->Height();
    SpawnLevel(height);
    previous->Holder().SetAsLastSibling(); // its fog hides the lower end of the next one
    co_await WhenAll({previous->TransitLevelScaler->PlayTransitPropsAnimation(seconds, token),
                      previous->TransitFogMover->PlayFogAnimation(seconds, Scene().FogCurve, token),
                      MoveAnchoredYTo(root, -height, seconds).SetEase(curve).Wait(token)});
    previous->Holder().Destroy();
    root.SetAnchoredPosition({});
    _level->Holder().Rect()->SetAnchoredPosition({});
}

}
