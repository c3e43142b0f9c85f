/*
 * Paints one sprite in its rectangle, or Sprites::Missing() when none is set. Draw packs the
 * settings into a Picture, which does the cutting.
 */
#include "engine/drawing/Image.hpp"

#include "engine/drawing/Sprites.hpp"

#include <algorithm>

namespace engine {

Material& Image::GetMaterial() {
    if (!_material)
        _material = std::make_shared<Material>();
    return *_material;
}

void Image::Draw(DrawList& list) {
    const Sprite& sprite = _sprite ? *_sprite : Sprites::Missing();
    const Picture picture{_mode, _fillAmount, _isFillReversed, _isFlippedX, _isFlippedY};
    picture.Draw(list, GetTransform().ToWorld(), PlaceOf(sprite), sprite, GetColor(), _material.get());
}

Rect Image::PlaceOf(const Sprite& sprite) const {
    const Rect whole = GetRect().Rectangle();
    if (!_preservesAspect || !_sprite)
        return whole;
    // The smaller ratio keeps both sides inside: a 200 by 100 sprite in a 100 by 100 rectangle
    // gets 0.5 and becomes 100 by 50, centred.
    const float scale = std::min(whole.width / sprite.Size.x, whole.height / sprite.Size.y);
    const Vector2 size = sprite.Size * scale, corner = whole.Center() - size / 2;
    return {corner.x, corner.y, size.x, size.y};
}

}
