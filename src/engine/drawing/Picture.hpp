#pragma once

#include "engine/drawing/Material.hpp"
#include "engine/math/Rotation.hpp"

namespace engine {

class DrawList;

// How a picture fills a rectangle. Sliced keeps the borders' size and stretches the middle.
enum class PictureMode { Simple, Sliced, Tiled, FilledHorizontally, FilledVertically, FilledRadially };
BOOST_DESCRIBE_ENUM(PictureMode, Simple, Sliced, Tiled, FilledHorizontally, FilledVertically, FilledRadially)

struct Picture {
    PictureMode Mode = PictureMode::Simple;
    // The part that shows when the mode is one of the filled: from the left, from below or clockwise from the
    // top.
    float FillAmount = 1;
    // Fills from the right, from above or against the clock.
    bool IsFillReversed = false;
    bool IsFlippedX = false;
    bool IsFlippedY = false;
    // The size of one unit of the picture, for borders and tiles.
    float UnitSize = 1;

    void Draw(DrawList& list, const Matrix4& toWorld, const Rect& place, const Sprite& sprite,
              const Color& color, const Material* material = nullptr) const;
};

}
