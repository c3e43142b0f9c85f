#pragma once

#include "engine/drawing/PictureFile.hpp"

namespace engine {

// Packs pictures into few textures, so that a whole screen is drawn in few steps. Large ones have a texture
// of their own.
class SpriteAtlas {
public:
    struct Place {
        int Texture = 0;
        Rect Region;
    };
    static Place Add(DecodedPicture picture);
    // A texture whose pictures have all gone is freed.
    static void Remove(int texture);
};

}
