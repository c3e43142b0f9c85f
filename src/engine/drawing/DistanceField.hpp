#pragma once

#include "engine/drawing/Textures.hpp"

namespace engine {

// Turns a picture of how much each pixel is covered into one of the distances from the edge: 255 lies as far
// inside as the reach, 0 as far outside. The result is larger by the reach on every side.
Pixels DistanceField(const Pixels& coverage, Vector2Int size, int reach);

}
