#include "features/autobattle/battle/AutoBattleLevelService.hpp"

#include "logging/Log.hpp"

namespace Features::AutoBattle {

void AutoBattleLevelService::BuildLevel() {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    auto& enemies = battle.EnemiesSaveData;
    battle.LevelIndex = std::clamp(battle.LevelIndex, 0, std::max(0, int(_configuration->Levels.size()) - 1));
    if (enemies.empty() && !battle.IsLevelWon)
        for (const auto& row : _location.Enemies->GetEnemiesByLevel(_location.Data, LevelNumber()))
            enemies.push_back({.Health = row.BaseHealth,
                               .MaxHealth = row.BaseHealth,
                               .MonsterName = row.MonsterName,
                               .Position = row.Position,
                               .AttackTargetsCount = row.AttackTargets,
                               .DamageOfActivateAttack = row.ActivateRange});
    std::erase_if(enemies, [this](const AutoBattleEnemySaveData& enemy) {
        if (_monsters->Find(enemy.MonsterName))
            return false;
        Log::AutoBattle::Error("There is no monster {}, the level goes without it", enemy.MonsterName);
        return true;
    });
}

void AutoBattleLevelService::StartAgain() {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    battle.LevelIndex = 0;
    battle.IndexRewardBlocker = 0;
    battle.EnemiesSaveData.clear();
    battle.IsLevelWon = false;
    BuildLevel();
    _saveLoadService->Save();
}

std::optional<int> AutoBattleLevelService::FreePosition() const {
    const auto& enemies = _saveLoadService->Battle().EnemiesSaveData;
    for (int position = 0; position < int(_configuration->EnemiesRoots.size()); ++position)
        if (std::ranges::find(enemies, position, &AutoBattleEnemySaveData::Position) == enemies.end())
            return position;
    return std::nullopt;
}

}
