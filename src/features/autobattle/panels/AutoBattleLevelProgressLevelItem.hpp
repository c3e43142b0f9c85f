#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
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

}
