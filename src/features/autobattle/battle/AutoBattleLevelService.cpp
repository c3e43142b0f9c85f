#include "features/autobattle/battle/AutoBattleLevelService.hpp"

namespace Features::AutoBattle {

void AutoBattleLevelService::BuildLevel() {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    if (!battle.EnemiesSaveData.empty() || battle.IsLevelWon)
        return;
    for (const auto& row : _location.Enemies->GetEnemiesByLevel(_location.Data, LevelNumber()))
        battle.EnemiesSaveData.push_back({.Health = row.BaseHealth,
                                          .MaxHealth = row.BaseHealth,
                                          .MonsterName = row.MonsterName,
                                          .Position = row.Position,
                                          .AttackTargetsCount = row.AttackTargets,
                                          .DamageOfActivateAttack = row.ActivateRange});
}

std::optional<int> AutoBattleLevelService::FreePosition() const {
    const auto& enemies = _saveLoadService->Battle().EnemiesSaveData;
    for (int position = 0; position < int(_configuration->EnemiesRoots.size()); ++position)
        if (std::ranges::find(enemies, position, &AutoBattleEnemySaveData::Position) == enemies.end())
            return position;
    return std::nullopt;
}

}
