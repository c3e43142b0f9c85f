#pragma once

#include "features/autobattle/battle/AutoBattleLevelService.hpp"
#include "features/autobattle/battle/AutoBattleTurn.hpp"
#include "features/autobattle/battle/DisablePlaceHolderService.hpp"

namespace Features::AutoBattle {

// Lets one monster strike back in each turn: the first whose rage is full.
class AutoBattleEnemyAttackService final : public engine::Object {
public:
    std::optional<AutoBattleEnemyAttack> TryAttack();

private:
    std::vector<int> BlockSlots(int count);
    std::vector<AutoBattleEnemySaveData> SummonEnemy(const AutoBattleEnemyConfiguration& attacker);

    engine::Config<AutoBattleEnemiesConfiguration> _configuration;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<DisablePlaceHolderService> _placeHolders;
};

}
