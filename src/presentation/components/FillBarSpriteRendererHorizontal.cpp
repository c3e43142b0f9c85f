/*
 * Sets a bar's width at once or by a tween, with the height that Initialize stored, so Initialize
 * must come first. With a full width of 200, a progress of 0.25 gives 50.
 */
#include "presentation/components/FillBarSpriteRendererHorizontal.hpp"

#include "engine/animation/Motions.hpp"

namespace Presentation {

using namespace engine;

void FillBarSpriteRendererHorizontal::SetBarSizeForce(float size) {
    // A change still running would overwrite the new width in its next step.
    CleanUp();
    _renderer->SetSize({size, _size.y});
}

Task<> FillBarSpriteRendererHorizontal::ChangeWidth(float width, float duration, float delay, Ease ease) {
    CleanUp();
    _tween =
        ChangeOf<Vector2, SpriteRenderer>(
            *_renderer, [](const SpriteRenderer& bar) { return bar.Size(); },
            [](SpriteRenderer& bar, const Vector2& size) { bar.SetSize(size); }, {width, _size.y}, duration)
            .SetEase(ease)
            .SetDelay(delay);
    return _tween.Wait();
}

}
