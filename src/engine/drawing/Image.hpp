#pragma once

#include "engine/drawing/Graphic.hpp"
#include "engine/drawing/Picture.hpp"

namespace engine {

// A picture on a canvas. For a plain area of its colour, there is ui/white.
class Image final : public Graphic {
public:
    const SpriteHandle& GetSprite() const { return _sprite; }
    void SetSprite(SpriteHandle sprite) { _sprite = std::move(sprite); }
    PictureMode Mode() const { return _mode; }
    void SetMode(PictureMode mode) { _mode = mode; }
    float FillAmount() const { return _fillAmount; }
    void SetFillAmount(float amount) { _fillAmount = amount; }
    void SetFillReversed(bool isReversed) { _isFillReversed = isReversed; }

    // This image's own, made at the first call.
    Material& GetMaterial();

    void Draw(DrawList& list) override;

private:
    Rect PlaceOf(const Sprite& sprite) const;

    SpriteHandle _sprite;
    PictureMode _mode = PictureMode::Simple;
    float _fillAmount = 1;
    bool _isFillReversed = false;
    bool _isFlippedX = false;
    bool _isFlippedY = false;
    bool _preservesAspect = false;
    MaterialHandle _material;

    BOOST_DESCRIBE_CLASS(Image, (Graphic), (), (),
                         (_sprite, _mode, _fillAmount, _isFillReversed, _isFlippedX, _isFlippedY,
                          _preservesAspect, _material))
};

}
