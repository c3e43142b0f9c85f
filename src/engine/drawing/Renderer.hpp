#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/drawing/DrawList.hpp"
#include "engine/drawing/Drawable.hpp"

#include <filesystem>

namespace engine {

// Draws the world with the graphics card. It needs a window, which has the card's attention while it lives.
class Renderer {
public:
    struct Statistics {
        int DrawCalls = 0;
        int Quads = 0;
    };

    Renderer();
    ~Renderer();

    // Draws everything that runs, into the whole window; Window::Present shows it.
    void DrawWorld(World& world, const Camera& camera);
    const Statistics& LastFrame() const { return _statistics; }

    // The list that DrawWorld would draw: for measurements.
    const DrawList& Collect(World& world, const Camera& camera);

private:
    struct Card;
    struct Entry {
        std::int64_t Layer;
        float Depth;
        std::uint32_t Place;
        Drawable* Shown;
    };

    void SortDrawables(World& world, const Camera& camera);
    void DrawEntries(const Matrix4& toScreen);
    void Submit(const Camera& camera);

    std::unique_ptr<Card> _card;
    std::vector<Entry> _entries;
    DrawList _list;
    Statistics _statistics;
};

}
