#pragma once

#include "engine/templates/Templates.hpp"
#include "features/autobattle/panels/AutoBattleLevelProgressLevelItem.hpp"

namespace Features::AutoBattle {

// The levels in a row: four around the player's, which slide on as he climbs, and the last one, which is
// always in sight.
class AutoBattleLevelProgress final : public engine::Component {
public:
    void Show(int levelIndex, int levelCount);

private:
    void SpawnItems(int count);

    engine::TemplateHandle _item;
    engine::Ref<engine::SceneObject> _root;
    engine::Ref<engine::SceneObject> _dots; // for those between the row and the last one
    engine::Ref<AutoBattleLevelProgressLevelItem> _last;
    std::vector<engine::Ref<AutoBattleLevelProgressLevelItem>> _items; // without the last
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProgress, (), (), (), (_item, _root, _dots, _last))
};

}
