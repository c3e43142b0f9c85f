/*
 * Reads sizes and pixels of picture files and prepares the pixels for textures. PictureSize looks
 * only at the header, while DecodePicture has SDL_image unpack the whole file and passes the rows
 * to PreparePicture. That multiplies the colours with opacity, sets the picture inside a padding,
 * draws its edges out into it and halves the result level by level; the order matters, since each
 * step reads what the one before has written.
 */
#include "engine/drawing/PictureFile.hpp"

#include <SDL_image.h>

#include <algorithm>
#include <fstream>
#include <memory>
#include <stdexcept>

namespace engine {

namespace {

int ReadBytes(std::string_view file, std::size_t place, int count) { // the lowest byte first
    int value = 0;
    for (int index = 0; index < count; ++index)
        value |= std::uint8_t(file[place + std::size_t(index)]) << (8 * index);
    return value;
}

int ReadBigEndian(std::string_view file, std::size_t place) {
    int value = 0;
    for (std::size_t index = 0; index < 4; ++index)
        value = value << 8 | std::uint8_t(file[place + index]);
    return value;
}

void MultiplyRow(const RawPicture& raw, int y, std::uint8_t* to) {
    const std::uint8_t* from = raw.Pixels + std::ptrdiff_t(raw.RowBytes) * y;
    for (int x = 0; x < raw.Size.x; ++x, from += raw.PixelBytes) {
        const int alpha = raw.PixelBytes == 4 ? from[3] : 255;
        // Adding 127 rounds to the nearest: 200 at an alpha of 128 gives 25727 / 255, which is
        // 100. Rows of three bytes count as opaque, and four bytes are written per pixel either
        // way.
        for (int channel = 0; channel < 3; ++channel)
            *to++ = std::uint8_t((from[channel] * alpha + 127) / 255);
        *to++ = std::uint8_t(alpha);
    }
}

// Repeats the outermost pixels of a picture in the middle of its padding.
void DrawOutEdges(Vector2Int size, Vector2Int padded, Pixels& pixels) {
    constexpr int Grid = DecodedPicture::Grid;
    const std::size_t row = std::size_t(padded.x) * 4;
    const int right = Grid + size.x, bottom = Grid + size.y;
    // The sides come first, so that the whole rows copied above and below afterwards bring the
    // corners along.
    for (int y = Grid; y < bottom; ++y) {
        std::uint8_t* line = &pixels[row * y];
        for (int x = 0; x < Grid; ++x)
            std::copy_n(line + Grid * 4, 4, line + x * 4);
        for (int x = right; x < padded.x; ++x)
            std::copy_n(line + (right - 1) * 4, 4, line + x * 4);
    }
    for (int y = 0; y < Grid; ++y)
        std::copy_n(&pixels[row * Grid], row, &pixels[row * y]);
    for (int y = bottom; y < padded.y; ++y)
        std::copy_n(&pixels[row * (bottom - 1)], row, &pixels[row * y]);
}

Pixels Halve(Vector2Int size, const Pixels& pixels) {
    const std::size_t row = std::size_t(size.x) * 4;
    Pixels half(pixels.size() / 4);
    std::uint8_t* to = half.data();
    // Takes two rows and two columns at a time, so both sides must be even. Adding 2 rounds the
    // average: 10, 11, 11 and 11 give 45 / 4, which is 11. As colours are already multiplied with
    // opacity, clear pixels don't tint their neighbours.
    for (int y = 0; y < size.y; y += 2) {
        const std::uint8_t* from = &pixels[row * y];
        for (int x = 0; x < size.x; x += 2, from += 8)
            for (int channel = 0; channel < 4; ++channel)
                *to++ = std::uint8_t(
                    (from[channel] + from[channel + 4] + from[row + channel] + from[row + channel + 4] + 2) /
                    4);
    }
    return half;
}

}

std::optional<Vector2Int> PictureSize(const std::filesystem::path& path) {
    char start[32] = {};
    // A file shorter than 32 bytes fails here, so the fixed places read below lie within the
    // buffer.
    if (!std::ifstream(path, std::ios::binary).read(start, sizeof start))
        return std::nullopt;
    const std::string_view file(start, sizeof start);
    if (file.starts_with("\x89PNG"))
        return Vector2Int{ReadBigEndian(file, 16), ReadBigEndian(file, 20)};
    if (file.substr(8, 4) != "WEBP")
        return std::nullopt;
    const std::string_view kind = file.substr(12, 4);
    // This kind stores each side less one in three bytes.
    if (kind == "VP8X")
        return Vector2Int{ReadBytes(file, 24, 3) + 1, ReadBytes(file, 27, 3) + 1};
    if (kind == "VP8L") {
        // Two sides of 14 bits each, again less one: 100 by 50 is stored as 99 | 49 << 14.
        const int bits = ReadBytes(file, 21, 4);
        return Vector2Int{(bits & 0x3fff) + 1, (bits >> 14 & 0x3fff) + 1};
    }
    // What remains is taken as the lossy kind, where the upper two bits of each number are a scale
    // and no part of the size.
    return Vector2Int{ReadBytes(file, 26, 2) & 0x3fff, ReadBytes(file, 28, 2) & 0x3fff};
}

DecodedPicture DecodePicture(std::string_view file) {
    using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;
    // The 1 has SDL_image close the stream. The stream reads the caller's bytes in place, so they
    // must last through this call.
    Surface surface(IMG_Load_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1), SDL_FreeSurface);
    // RGB without opacity passes as it is, since MultiplyRow can read three bytes per pixel. A
    // failed conversion leaves null and is caught by the check below.
    if (surface && surface->format->format != SDL_PIXELFORMAT_RGBA32 &&
        surface->format->format != SDL_PIXELFORMAT_RGB24)
        surface.reset(SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_RGBA32, 0));
    if (!surface)
        throw std::runtime_error(SDL_GetError());
    return PreparePicture({.Size = {surface->w, surface->h},
                           .Pixels = static_cast<const std::uint8_t*>(surface->pixels),
                           .PixelBytes = surface->format->BytesPerPixel,
                           .RowBytes = surface->pitch});
}

DecodedPicture PreparePicture(const RawPicture& raw) {
    constexpr int Grid = DecodedPicture::Grid;
    // Rounds up to the grid and adds one grid step per side: 100 becomes 104 + 16 = 120, which
    // halves evenly to 60, 30 and 15.
    const auto padded = [](int length) { return (length + Grid - 1) / Grid * Grid + 2 * Grid; };
    const Vector2Int size = raw.Size;
    DecodedPicture picture{size, {padded(size.x), padded(size.y)}, {}};
    Vector2Int levelSize = picture.PaddedSize;
    Pixels& whole = picture.LevelPixels.emplace_back(std::size_t(levelSize.x) * levelSize.y * 4);
    for (int y = 0; y < size.y; ++y)
        MultiplyRow(raw, y, &whole[(std::size_t(levelSize.x) * (y + Grid) + Grid) * 4]);
    // The last use of whole: adding levels may move the vector's elements and leave the reference
    // dangling.
    DrawOutEdges(size, levelSize, whole);
    while (picture.LevelPixels.size() < DecodedPicture::Levels) {
        picture.LevelPixels.push_back(Halve(levelSize, picture.LevelPixels.back()));
        levelSize = {levelSize.x / 2, levelSize.y / 2};
    }
    return picture;
}

}
