#pragma once

#include "engine/math/Vector.hpp"
#include "engine/reflection/Reflection.hpp"

#include <memory>
#include <string>

namespace engine {

// A picture that can be drawn: a piece of a texture, with the size that it has on a canvas.
struct Sprite {
    // Its path below content/art, without extension: "icons/coin".
    std::string Address;
    Vector2 Size;
    Vector2 Pivot{0.5f, 0.5f};
    // What keeps its size when the picture is stretched: left, top, right, bottom.
    Vector4 Border;
    int Texture = 0;
    // The piece of the texture, each from 0 to 1, with y pointing down.
    Rect Region;
};

// Templates and configurations name a sprite by its address. A missing picture gives the placeholder and one
// log line.
using SpriteHandle = std::shared_ptr<const Sprite>;

template <>
struct TextForm<SpriteHandle> {
    static std::string ToText(const SpriteHandle& sprite) { return sprite ? sprite->Address : ""; }
    static bool FromText(SpriteHandle& sprite, std::string_view address);
    static bool Exists(std::string_view address);
};

}
