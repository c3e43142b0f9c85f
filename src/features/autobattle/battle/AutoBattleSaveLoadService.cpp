#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"

namespace Features::AutoBattle {

AutoBattleSaveData AutoBattleSaveLoadService::Copy() const {
    AutoBattleSaveData copy = _battle;
    copy.BagRewards = Rewards::CopyOf(_battle.BagRewards);
    return copy;
}

void AutoBattleSaveLoadService::ReadSave(const AutoBattleStorageData* data) {
    _battle = data ? data->AutoBattleSaveData : AutoBattleSaveData();
    std::erase_if(_battle.EnemiesSaveData,
                  [](const auto& enemy) { return enemy.IsDead || enemy.Health < 1; });
}

}
