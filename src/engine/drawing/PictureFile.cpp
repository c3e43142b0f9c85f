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

Pixels PadEdges(Vector2Int size, Vector2Int padded, const Pixels& pixels) {
    Pixels result(std::size_t(padded.x) * padded.y * 4);
    for (int y = 0; y < padded.y; ++y) {
        const int fromY = std::clamp(y - DecodedPicture::Grid, 0, size.y - 1);
        for (int x = 0; x < padded.x; ++x) {
            const int fromX = std::clamp(x - DecodedPicture::Grid, 0, size.x - 1);
            std::copy_n(&pixels[(std::size_t(fromY) * size.x + fromX) * 4], 4,
                        &result[(std::size_t(y) * padded.x + x) * 4]);
        }
    }
    return result;
}

Pixels Halve(Vector2Int size, const Pixels& pixels) {
    const std::size_t row = std::size_t(size.x) * 4;
    Pixels half(pixels.size() / 4);
    std::uint8_t* to = half.data();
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
    if (!std::ifstream(path, std::ios::binary).read(start, sizeof start))
        return std::nullopt;
    const std::string_view file(start, sizeof start);
    if (file.starts_with("\x89PNG"))
        return Vector2Int{ReadBigEndian(file, 16), ReadBigEndian(file, 20)};
    if (file.substr(8, 4) != "WEBP")
        return std::nullopt;
    const std::string_view kind = file.substr(12, 4);
    if (kind == "VP8X")
        return Vector2Int{ReadBytes(file, 24, 3) + 1, ReadBytes(file, 27, 3) + 1};
    if (kind == "VP8L") {
        const int bits = ReadBytes(file, 21, 4);
        return Vector2Int{(bits & 0x3fff) + 1, (bits >> 14 & 0x3fff) + 1};
    }
    return Vector2Int{ReadBytes(file, 26, 2) & 0x3fff, ReadBytes(file, 28, 2) & 0x3fff};
}

DecodedPicture DecodePicture(std::string_view file) {
    using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;
    const Surface loaded(IMG_Load_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1), SDL_FreeSurface);
    if (!loaded)
        throw std::runtime_error(SDL_GetError());
    const Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    if (!surface)
        throw std::runtime_error(SDL_GetError());
    const Vector2Int size{surface->w, surface->h};
    Pixels pixels(std::size_t(size.x) * size.y * 4);
    std::uint8_t* to = pixels.data();
    for (int y = 0; y < size.y; ++y) {
        const auto* from =
            static_cast<const std::uint8_t*>(surface->pixels) + std::size_t(y) * surface->pitch;
        for (int x = 0; x < size.x; ++x, from += 4) {
            const int alpha = from[3];
            for (int channel = 0; channel < 3; ++channel)
                *to++ = std::uint8_t((from[channel] * alpha + 127) / 255);
            *to++ = std::uint8_t(alpha);
        }
    }
    return PreparePicture(size, pixels);
}

DecodedPicture PreparePicture(Vector2Int size, const Pixels& premultiplied) {
    constexpr int Grid = DecodedPicture::Grid;
    const auto padded = [](int length) { return (length + Grid - 1) / Grid * Grid + 2 * Grid; };
    DecodedPicture picture{size, {padded(size.x), padded(size.y)}, {}};
    picture.LevelPixels.push_back(PadEdges(size, picture.PaddedSize, premultiplied));
    Vector2Int levelSize = picture.PaddedSize;
    while (picture.LevelPixels.size() < DecodedPicture::Levels) {
        picture.LevelPixels.push_back(Halve(levelSize, picture.LevelPixels.back()));
        levelSize = {levelSize.x / 2, levelSize.y / 2};
    }
    return picture;
}

}
