#pragma once

#include "engine/templates/Templates.hpp"
#include "features/autobattle/board/AutoBattleEnemyFacade.hpp"

namespace Features::AutoBattle {

// One step of the mountain with the monsters on it.
class AutoBattleLevelView final : public engine::Component {
public:
    void Show(const AutoBattleLevelData& level) { _ground->SetSprite(level.Ground); }
    AutoBattleEnemyFacade& SpawnEnemy(const AutoBattleEnemySaveData& enemy);
    // None for a place without a living monster.
    engine::Ref<AutoBattleEnemyFacade> Find(int position) const;

private:
    engine::Ref<engine::Image> _ground;
    engine::Ref<engine::SceneObject> _enemies;
    engine::TemplateHandle _enemy;
    engine::Config<AutoBattleEnemiesConfiguration> _kinds;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    BOOST_DESCRIBE_CLASS(AutoBattleLevelView, (), (), (), (_ground, _enemies, _enemy))
};

}
