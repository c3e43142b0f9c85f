#pragma once

#include "engine/math/Vector.hpp"

#include <cstdint>
#include <functional>
#include <vector>

namespace engine {

using Pixels = std::vector<std::uint8_t>;

// The textures that quads are drawn with, by number. What is written to them waits until the renderer hands
// it to the graphics card, so that texts can be measured and pictures known without a window.
class Textures {
public:
    enum class Format { Color, Distance };

    static int Create(Vector2Int size, Format format, int levels = 1);
    static void Destroy(int texture);
    static bool Exists(int texture);
    static void Write(int texture, int level, const Vector2Int& place, const Vector2Int& size, Pixels pixels);
    // Drawn by other threads, and only when the card wants them.
    static void Write(int texture, const Vector2Int& place, const Vector2Int& size,
                      std::function<Pixels()> draw);

    // For the renderer: sends what waits, and names a texture as the card knows it.
    static void Upload();
    static unsigned CardName(int texture);
    // The card has lost everything. Pictures are read again when they are next drawn; letters are kept here.
    static void ForgetCard();
};

}
