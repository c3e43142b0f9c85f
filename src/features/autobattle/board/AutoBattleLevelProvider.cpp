#include "features/autobattle/board/AutoBattleLevelProvider.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleLevelProvider::Show(const AutoBattleLevelData& level) {
    _ground->SetSprite(level.Ground);
    for (const auto& plant : _plants)
        plant->SetSprite(level.Plant);
}

AutoBattleEnemyFacade& AutoBattleLevelProvider::SpawnEnemy(const AutoBattleEnemySaveData& enemy) {
    const auto& roots = _levels->EnemiesRoots;
    const auto& root = roots.at(std::clamp(enemy.Position, 0, int(roots.size()) - 1));
    auto& facade = _enemy.Instantiate<AutoBattleEnemyFacade>(*_enemies);
    facade.Initialize(enemy, _kinds->GetAutoBattleEnemyConfiguration(enemy.MonsterName), root, *_figures);
    // Who stands behind is drawn first.
    std::size_t behind = 0;
    for (const auto& other : _enemies->Children())
        if (other->Rect()->AnchoredPosition().y > root.Feet.y)
            ++behind;
    facade.Holder().SetSiblingIndex(behind);
    return facade;
}

Ref<AutoBattleEnemyFacade> AutoBattleLevelProvider::Find(int position) const {
    for (const auto& child : _enemies->Children())
        if (auto* enemy = child->Get<AutoBattleEnemyFacade>();
            enemy && !child->IsDoomed() && enemy->Position() == position && enemy->IsAlive())
            return *enemy;
    return nullptr;
}

}
