/*
 * Draws a sprite as a flat rectangle about its pivot, carried into the world by the transform.
 * Bounds and Draw both start from Place, so the rectangle reported is the one drawn.
 */
#include "engine/drawing/SpriteRenderer.hpp"

#include "engine/drawing/Sprites.hpp"

#include <algorithm>

namespace engine {

Vector2 SpriteRenderer::Size() const {
    if (_size)
        return *_size;
    return _sprite ? _sprite->Size * UnitSize : Vector2{1, 1};
}

Rect SpriteRenderer::Place() const {
    const Vector2 size = Size(), pivot = _sprite ? _sprite->Pivot : Vector2{0.5f, 0.5f};
    // A size of 2 by 1 with the pivot in the middle gives -1, -0.5, 2, 1.
    return {-size.x * pivot.x, -size.y * pivot.y, size.x, size.y};
}

Rect SpriteRenderer::Bounds() const {
    const Rect place = Place();
    const Matrix4& toWorld = GetTransform().ToWorld();
    Vector2 low = toWorld.Point(Vector3(place.Min())).XY(), high = low;
    // The first corner has seeded low and high; when the picture is turned, any of the other three
    // may be the outermost.
    for (const Vector2 corner : {place.Max(), Vector2{place.x, place.Max().y}, {place.Max().x, place.y}}) {
        const Vector3 point = toWorld.Point(Vector3(corner));
        low = {std::min(low.x, point.x), std::min(low.y, point.y)};
        high = {std::max(high.x, point.x), std::max(high.y, point.y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

Material& SpriteRenderer::GetMaterial() {
    if (_materials.empty())
        _materials.push_back(std::make_shared<Material>());
    return *_materials.front();
}

void SpriteRenderer::Draw(DrawList& list) {
    const Sprite& sprite = _sprite ? *_sprite : Sprites::Missing();
    const Picture picture{
        .Mode = _mode, .IsFlippedX = _isFlippedX, .IsFlippedY = _isFlippedY, .UnitSize = UnitSize};
    const Matrix4& toWorld = GetTransform().ToWorld();
    // An empty list draws the picture once without a material, but a list that holds only null
    // handles draws nothing.
    if (_materials.empty())
        return picture.Draw(list, toWorld, Place(), sprite, _color);
    for (const MaterialHandle& material : _materials)
        if (material)
            picture.Draw(list, toWorld, Place(), sprite, _color, material.get());
}

}
