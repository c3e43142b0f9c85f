#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Features::BlackJack {

// How much a canvas differs from that of the usual phone, 1080 x 1920 units: 1 wide is a tablet, 1440 x 1920;
// 1 tall is a long phone, 1080 x 2340.
struct ScreenShape {
    float Wide = 0;
    float Tall = 0;

    static ScreenShape Of(engine::Vector2 canvas);
};

// Moves its rectangle on screens of another shape, from the place that it has on the usual phone.
class ScreenShapePlace final : public engine::Component {
public:
    void OnEnabled() override;
    void OnUpdate() override;

private:
    engine::Vector2 CanvasSize() const;

    // The way on a tablet, and on a long phone; shapes between them get their share.
    engine::Vector2 _wide, _tall;
    // How much larger it is there.
    engine::Vector2 _wideGrowth, _tallGrowth;
    // From this tall on it keeps its place, however long the screen is.
    float _tallest = 100;
    engine::Vector2 _usualPlace, _usualSize, _fittedFor;
    bool _isUsualKnown = false;

    BOOST_DESCRIBE_CLASS(ScreenShapePlace, (), (), (), (_wide, _tall, _wideGrowth, _tallGrowth, _tallest))
};

}
