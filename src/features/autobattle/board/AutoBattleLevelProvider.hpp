#pragma once

#include "engine/templates/Templates.hpp"
#include "features/autobattle/board/AutoBattleEnemyFacade.hpp"
#include "features/autobattle/board/AutoBattleTransitFogMover.hpp"
#include "features/autobattle/board/AutoBattleTransitLevelScalerMonoComponent.hpp"

namespace Features::AutoBattle {

// One step of the mountain with the monsters on it.
class AutoBattleLevelProvider final : public engine::Component {
public:
    void Show(const AutoBattleLevelData& level);
    // Of its ground, which on a wide screen is higher than the screen.
    float Height() const { return _ground->GetRect().Size().y; }
    AutoBattleEnemyFacade& SpawnEnemy(const AutoBattleEnemySaveData& enemy);
    // None for a place without a living monster.
    engine::Ref<AutoBattleEnemyFacade> Find(int position) const;

    engine::Ref<AutoBattleTransitFogMover> TransitFogMover;
    engine::Ref<AutoBattleTransitLevelScalerMonoComponent> TransitLevelScaler;

private:
    engine::Ref<engine::Image> _ground;
    std::vector<engine::Ref<engine::Image>> _plants;
    engine::Ref<engine::SceneObject> _enemies, _figures; // of the enemies, before all of them
    engine::TemplateHandle _enemy;
    engine::Config<AutoBattleEnemiesConfiguration> _kinds;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProvider, (), (TransitFogMover, TransitLevelScaler), (),
                         (_ground, _plants, _enemies, _figures, _enemy))
};

}
