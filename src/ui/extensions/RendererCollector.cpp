/*
 * Takes a snapshot of the opacity of sprites and texts below an object and later writes it back.
 * Collect before a fade begins: a sprite caught at 0.4 on its way out would be restored to 0.4.
 */
#include "ui/extensions/RendererCollector.hpp"

namespace Ui {

using namespace engine;

void RendererCollector::UpdateCollect(SceneObject& root) {
    SpriteRenderers.clear();
    Texts.clear();
    for (SpriteRenderer* renderer : root.GetAllInChildren<SpriteRenderer>())
        SpriteRenderers.emplace_back(renderer, renderer->Alpha());
    for (WorldText* text : root.GetAllInChildren<WorldText>())
        Texts.emplace_back(text, text->Alpha());
}

// Objects that have gone since the collecting are skipped.
void RendererCollector::ResetColors() const {
    for (const auto& [renderer, alpha] : SpriteRenderers)
        if (renderer)
            renderer->SetAlpha(alpha);
    for (const auto& [text, alpha] : Texts)
        if (text)
            text->SetAlpha(alpha);
}

}
