#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/excavation/rules/ExcavationRuntimeService.hpp"

namespace Features::Excavation {

// A stage on the way: passed, the present one, or still to come.
class TreasureItemMonoComponent final : public engine::Component {
public:
    void Initialize(const StageData& stage, int number);
    void UpdateViews(bool isSelected, bool isPassed);
    engine::Ref<engine::CanvasGroup> Group;

private:
    engine::Ref<engine::Image> _background, _chest;
    engine::Ref<engine::SceneObject> _checkMark;
    engine::Ref<engine::Text> _levelText;
    engine::SpriteHandle _usual, _selected;
    BOOST_DESCRIBE_CLASS(TreasureItemMonoComponent, (), (Group), (),
                         (_background, _chest, _checkMark, _levelText, _usual, _selected))
};

// The way of the stages. Four of them are seen, with the present one among them, and the last one stands
// apart.
class TreasureItemsMonoComponent final : public engine::Component {
public:
    void Initialize(const std::vector<StageData>& stages);
    void ShowStage(int stage, double seconds);

private:
    static constexpr int SeenItems = 4;

    engine::TemplateHandle _treasureItemTemplate;
    engine::Ref<engine::SceneObject> _root, _finalRoot;
    float _offset = 170;
    std::vector<engine::Ref<TreasureItemMonoComponent>> _treasureItems;
    BOOST_DESCRIBE_CLASS(TreasureItemsMonoComponent, (), (), (),
                         (_treasureItemTemplate, _root, _finalRoot, _offset))
};

}
