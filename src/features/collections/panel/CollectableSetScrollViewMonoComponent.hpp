#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/collections/CollectableService.hpp"

namespace Features::Collections {

// A set in the strip below the cards. The one that is shown stands higher, in gold.
class CollectableSetScrollViewMonoComponent final : public engine::Component {
public:
    void Initialize(const CollectableSetConfigData& set) { _icon->SetSprite(set.Icon); }
    void UpdateCounter(CardsProgress progress);
    void ShowCountNewCards(int count);
    void SetPosY(bool isActive);
    void AnimatePosY(bool isActive);
    engine::Event<>& Clicked() { return _openButton->Clicked; }

private:
    struct Place {
        float Height;
        float Scale;
    };
    Place PlaceOf(bool isActive) const { return isActive ? Place{54, 1.1f} : Place{14, 1}; }
    void ShowFrame(bool isActive) { _frame->SetSprite(isActive ? _goldFrame : _defaultFrame); }

    engine::Ref<engine::Button> _openButton;
    // Rises.
    engine::Ref<engine::RectTransform> _body;
    engine::Ref<engine::Image> _icon, _frame;
    engine::SpriteHandle _defaultFrame, _goldFrame;
    engine::Ref<engine::SceneObject> _completedCheckedIcon, _counterPanel, _panelCountNewCards;
    engine::Ref<engine::Text> _counter, _countNewCards;

    BOOST_DESCRIBE_CLASS(CollectableSetScrollViewMonoComponent, (), (), (),
                         (_openButton, _body, _icon, _frame, _defaultFrame, _goldFrame, _completedCheckedIcon,
                          _counterPanel, _panelCountNewCards, _counter, _countNewCards))
};

}
