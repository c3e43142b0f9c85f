#pragma once

#include "engine/drawing/Text.hpp"
#include "features/autobattle/battle/AutoBattleEnemiesConfiguration.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

#include <map>

namespace Features::AutoBattle {

// The bar below a monster; its colour tells what kind of monster it is.
class AutoBattleEnemyHealthView final : public engine::Component {
public:
    void Initialize(AutoBattleEnemyType type, std::int64_t current, std::int64_t maximum);
    void UpdateView(std::int64_t current);

private:
    float ShareOf(std::int64_t current) const;

    engine::Ref<engine::Text> _currentHpText;
    engine::Ref<engine::Image> _fill;
    std::map<AutoBattleEnemyType, engine::SpriteHandle> _fills;
    Ui::FillBarHorizontal _bar;
    std::int64_t _shown = 0, _maximum = 1;
    engine::Tween _count;
    BOOST_DESCRIBE_CLASS(AutoBattleEnemyHealthView, (), (), (), (_currentHpText, _fill, _fills))
};

}
