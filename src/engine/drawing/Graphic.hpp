#pragma once

#include "engine/drawing/Drawable.hpp"
#include "engine/math/Color.hpp"

namespace engine {

// What a canvas is made of: it fills its object's rectangle, and the canvas draws it.
class Graphic : public Drawable {
public:
    const Color& GetColor() const { return _color; }
    void SetColor(const Color& color) { _color = color; }
    float Alpha() const { return _color.a; }
    void SetAlpha(float alpha) { _color.a = alpha; }

    // Whether it takes the taps on its rectangle, so that they don't reach what lies behind.
    bool Raycasts() const { return _raycasts; }

    bool IsMaskable() const override { return _isMaskable; }
    void SetMaskable(bool isMaskable) { _isMaskable = isMaskable; }

protected:
    explicit Graphic(DrawnBy drawnBy = DrawnBy::Canvas) : Drawable(drawnBy) {}

private:
    Color _color;
    bool _raycasts = false;
    bool _isMaskable = true;

    BOOST_DESCRIBE_CLASS(Graphic, (Drawable), (), (), (_color, _raycasts, _isMaskable))
};

}
