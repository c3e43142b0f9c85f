#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::AutoBattle {

// One level of the way ahead.
class AutoBattleLevelProgressItem final : public engine::Component {
public:
    enum class Look { Passed, Current, Ahead };
    void Show(int number, Look look);

private:
    engine::Ref<engine::Image> _face;
    engine::Ref<engine::Text> _levelText;
    engine::Ref<engine::SceneObject> _checkMark;
    engine::SpriteHandle _passed, _current, _ahead;
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProgressItem, (), (), (),
                         (_face, _levelText, _checkMark, _passed, _current, _ahead))
};

// The levels of the battle: a few around the player's, and the last one, which is always in sight.
class AutoBattleLevelProgress final : public engine::Component {
public:
    void Show(int levelIndex, int levelCount);

private:
    std::vector<engine::Ref<AutoBattleLevelProgressItem>> _items;
    engine::Ref<AutoBattleLevelProgressItem> _last;
    BOOST_DESCRIBE_CLASS(AutoBattleLevelProgress, (), (), (), (_items, _last))
};

}
