#pragma once

#include "engine/drawing/Drawable.hpp"
#include "engine/drawing/Picture.hpp"

namespace engine {

// A picture in the world, where 100 of its units are one of the world's. It lies about the sprite's pivot.
class SpriteRenderer final : public Drawable {
public:
    static constexpr float UnitSize = 0.01f;

    const SpriteHandle& GetSprite() const { return _sprite; }
    void SetSprite(SpriteHandle sprite) { _sprite = std::move(sprite); }
    const Color& GetColor() const { return _color; }
    void SetColor(const Color& color) { _color = color; }
    float Alpha() const { return _color.a; }
    void SetAlpha(float alpha) { _color.a = alpha; }
    // In world units. Without one that was set, the picture has its own.
    Vector2 Size() const;
    void SetSize(Vector2 size) { _size = size; }
    // What it covers of the world; of a turned picture the rectangle around it.
    Rect Bounds() const;
    PictureMode Mode() const { return _mode; }
    void SetMode(PictureMode mode) { _mode = mode; }

    // The first material; this renderer's own, made at the first call.
    Material& GetMaterial();
    // Draws the picture once for each, the last on top. They may be shared with other renderers.
    void SetMaterials(std::vector<MaterialHandle> materials) { _materials = std::move(materials); }
    const std::vector<MaterialHandle>& Materials() const { return _materials; }

    void Draw(DrawList& list) override;

private:
    Rect Place() const;

    SpriteHandle _sprite;
    Color _color;
    std::optional<Vector2> _size;
    PictureMode _mode = PictureMode::Simple;
    bool _isFlippedX = false;
    bool _isFlippedY = false;
    std::vector<MaterialHandle> _materials;

    BOOST_DESCRIBE_CLASS(SpriteRenderer, (Drawable), (), (),
                         (_sprite, _color, _size, _mode, _isFlippedX, _isFlippedY, _materials))
};

}
