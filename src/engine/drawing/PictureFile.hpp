#pragma once

#include "engine/drawing/Textures.hpp"

#include <filesystem>
#include <optional>
#include <string_view>

namespace engine {

// A picture as textures want it: its colours multiplied with their opacity, its edges drawn out on all sides,
// and each further level half as large as the one before.
struct DecodedPicture {
    static constexpr int Levels = 4;
    // Sizes and places in textures are whole multiples of this, so that they are whole on every level.
    static constexpr int Grid = 1 << (Levels - 1);

    Vector2Int Size;
    Vector2Int PaddedSize;
    std::vector<Pixels> LevelPixels;
};

// Rows of red, green and blue, with opacity as a fourth byte or without.
struct RawPicture {
    Vector2Int Size;
    const std::uint8_t* Pixels;
    int PixelBytes;
    int RowBytes;
};

// The size from the first bytes of a PNG or WebP file.
std::optional<Vector2Int> PictureSize(const std::filesystem::path& path);
// Any thread may call it. An unreadable picture is an error.
DecodedPicture DecodePicture(std::string_view file);
DecodedPicture PreparePicture(const RawPicture& raw);

}
