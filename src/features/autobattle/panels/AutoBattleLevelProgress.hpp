#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Features::AutoBattle {

// One level of the way ahead.
class AutoBattleLevelProgressLevelItem final : public engine::Component {
public:
    void Initialize(int number);
    void UpdateView(bool isPassed, bool isCurrent);
    void MoveTo(float x, bool isInSight, double seconds);

private:
    engine::Ref<engine::Image> _face, _way;
    engine::Ref<engine::Text> _levelText;
    engine::Ref<engine::SceneObject> _checkMark, _light;
    engine::Ref<engine::CanvasGroup> _group;
    engine::SpriteHandle _passed, _current, _ahead;
    engine::Color _wayBehind, _wayAhead;
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProgressLevelItem, (), (), (),
                         (_face, _way, _levelText, _checkMark, _light, _group, _passed, _current, _ahead,
                          _wayBehind, _wayAhead))
};

// The levels in a row: four around the player's, which slide on as he climbs, and the last one, which is
// always in sight.
class AutoBattleLevelProgress final : public engine::Component {
public:
    void Show(int levelIndex, int levelCount);

private:
    void SpawnItems(int count);

    engine::TemplateHandle _item;
    engine::Ref<engine::SceneObject> _root;
    engine::Ref<AutoBattleLevelProgressLevelItem> _last;
    std::vector<engine::Ref<AutoBattleLevelProgressLevelItem>> _items; // without the last
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProgress, (), (), (), (_item, _root, _last))
};

}
