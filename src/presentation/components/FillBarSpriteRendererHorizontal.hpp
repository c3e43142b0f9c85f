#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"

namespace Presentation {

// Shows progress in the world by the width of a sliced sprite. A new width lets the last change end at once.
// Progress above 1 makes the bar wider than it was.
class FillBarSpriteRendererHorizontal {
public:
    explicit FillBarSpriteRendererHorizontal(engine::SpriteRenderer& renderer) : _renderer(renderer) {}
    ~FillBarSpriteRendererHorizontal() { CleanUp(); }

    // Takes the width of now for the full one.
    void Initialize() { _size = _renderer->Size(); }
    engine::Task<> SetBarSizeFromNormalized(float normalizedProgress, float duration, float delay = 0) {
        return ChangeWidth(normalizedProgress * _size.x, duration, delay, engine::Ease::Linear);
    }
    void SetBarSizeFromNormalizedForce(float normalizedProgress) {
        SetBarSizeForce(normalizedProgress * _size.x);
    }
    engine::Task<> SetBarSize(float size, float duration, float delay = 0) {
        return ChangeWidth(size, duration, delay, engine::DefaultEase);
    }
    void SetBarSizeForce(float size);
    void CleanUp() { _tween.Kill(engine::Killing::Complete); }

private:
    engine::Task<> ChangeWidth(float width, float duration, float delay, engine::Ease ease);

    engine::Ref<engine::SpriteRenderer> _renderer;
    engine::Vector2 _size;
    engine::Tween _tween;
};

}
