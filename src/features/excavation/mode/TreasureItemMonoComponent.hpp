/*
 * Declares the view of one stage in the row of stages. TreasureItemsMonoComponent creates it,
 * calls Initialize once, calls UpdateViews each time a stage is shown, and collects the chests for
 * a list of its own.
 */
#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/excavation/rules/ExcavationConfig.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Excavation {

// A stage on the way: passed, the present one, or still to come.
class TreasureItemMonoComponent final : public engine::Component {
public:
    void Initialize(const StageData& stage, int number);
    void UpdateViews(bool isSelected, bool isPassed);
    // Public, because the row fades its items in and out with it.
    engine::Ref<engine::CanvasGroup> Group;
    // Tells what the stage brings.
    const engine::Ref<Foundation::Actor>& Chest() const { return _chest; }

private:
    engine::Ref<engine::Image> _background;
    engine::Ref<Foundation::Actor> _chest;
    engine::Ref<engine::SceneObject> _checkMark;
    engine::Ref<engine::Text> _levelText;
    // Backgrounds: _selected for the present stage, _usual for passed and coming ones.
    engine::SpriteHandle _usual, _selected;
    BOOST_DESCRIBE_CLASS(TreasureItemMonoComponent, (), (Group), (),
                         (_background, _chest, _checkMark, _levelText, _usual, _selected))
};

}
