#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"

#include <vector>

namespace Ui {

// Remembers how visible everything below an object is, to bring it back after a fade.
class RendererCollector {
public:
    RendererCollector() = default;
    explicit RendererCollector(engine::SceneObject& root) { UpdateCollect(root); }
    void UpdateCollect(engine::SceneObject& root);
    void ResetColors() const;

    // With their opacity at that moment.
    std::vector<std::pair<engine::Ref<engine::SpriteRenderer>, float>> SpriteRenderers;
    std::vector<std::pair<engine::Ref<engine::WorldText>, float>> Texts;
};

}
