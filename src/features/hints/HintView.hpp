#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/drawing/Picture.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::Hints {

// One thing that a hint tells: a picture with a few words.
struct HintLine {
    engine::SpriteHandle Picture;
    std::string Text;
};

// A small window beside an icon, with an arrow that points at it. The next touch, wherever it is, closes it.
class HintView final : public engine::Component, public engine::IPointerDownHandler {
public:
    void Initialize(const std::vector<HintLine>& lines);
    // Above the icon, or below it where that would leave the panel or hide the cross that closes it.
    void PlaceAt(const engine::RectTransform& target);
    engine::Task<> HideHint();
    void OnPointerDown(const engine::PointerEvent&) override { HideHint(); }

private:
    bool HidesExit(const engine::Rect& area) const;

    engine::TemplateHandle _line;
    engine::Ref<engine::RectTransform> _window, _groupRect, _bottomArrow;
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _hideAnimation;
    bool _isHiding = false;
    engine::Subscription _resized;

    BOOST_DESCRIBE_CLASS(HintView, (), (), (),
                         (_line, _window, _groupRect, _bottomArrow, _animation, _hideAnimation))
};

}
