#include "features/autobattle/battle/AutoBattleEnemyAttackService.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::AutoBattle {

std::optional<AutoBattleEnemyAttack> AutoBattleEnemyAttackService::TryAttack() {
    auto& enemies = _saveLoadService->Battle().EnemiesSaveData;
    const auto attacker = std::ranges::find_if(enemies, [this](const AutoBattleEnemySaveData& enemy) {
        const auto* kind = _configuration->Find(enemy.MonsterName);
        return kind && kind->Type == AutoBattleEnemyType::Attacker &&
               enemy.ReceivedDamage >= enemy.DamageToAttack();
    });
    if (attacker == enemies.end())
        return std::nullopt;
    attacker->ReceivedDamage = 0;
    const auto& kind = _configuration->GetAutoBattleEnemyConfiguration(attacker->MonsterName);
    AutoBattleEnemyAttack attack{.Position = attacker->Position, .Scenario = kind.AttackType};
    if (const auto free = _placeHolders->FreeSlots(); !free.empty())
        attack.SplashSlot = free.front();
    if (kind.AttackType == ScenarioAttackType::Queue || kind.AttackType == ScenarioAttackType::Splash)
        attack.BlockedSlots = BlockSlots(attacker->AttackTargetsCount);
    else if (kind.AttackType == ScenarioAttackType::Reproduction)
        attack.Summoned = SummonEnemy(kind);
    return attack;
}

std::vector<int> AutoBattleEnemyAttackService::BlockSlots(int count) {
    auto& blocked = _saveLoadService->Battle().BlockersIndexes;
    std::vector<int> slots;
    for (auto free = _placeHolders->FreeSlots(); count > 0 && !free.empty(); --count)
        slots.push_back(Foundation::CollectionExtensions::ExtractRandom(free));
    blocked.insert(blocked.end(), slots.begin(), slots.end());
    return slots;
}

std::vector<AutoBattleEnemySaveData>
AutoBattleEnemyAttackService::SummonEnemy(const AutoBattleEnemyConfiguration& attacker) {
    std::vector<AutoBattleEnemySaveData> summoned;
    for (const auto& [name, health] : attacker.SummonEnemyData)
        if (const auto position = _levelService->FreePosition()) {
            summoned.push_back(
                {.Health = health, .MaxHealth = health, .MonsterName = name, .Position = *position});
            _saveLoadService->Battle().EnemiesSaveData.push_back(summoned.back());
        }
    return summoned;
}

}
