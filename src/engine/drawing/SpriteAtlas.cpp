/*
 * Puts pictures into shared textures and counts how many each one holds, so that the last Remove
 * frees it. Each Add needs exactly one Remove. The room of a removed picture is not used again
 * while others remain in its texture.
 */
#include "engine/drawing/SpriteAtlas.hpp"

#include "engine/drawing/SkylinePacker.hpp"

#include <map>

namespace engine {

namespace {

constexpr Vector2Int PageSize{768, 768};
constexpr int LargestShared = 700;

struct Page {
    Vector2Int Size;
    SkylinePacker Packer;
    int PictureCount = 0;
};

// Never destroyed, since sprites kept in statics may still call Remove while the program ends.
std::map<int, Page>& Pages() {
    static auto& pages = *new std::map<int, Page>;
    return pages;
}

std::pair<int, Vector2Int> FindRoom(Vector2Int size) {
    const bool isShared = size.x <= LargestShared && size.y <= LargestShared;
    if (isShared)
        for (auto& [texture, page] : Pages())
            if (page.Size == PageSize && Textures::Exists(texture))
                if (const auto place = page.Packer.Place(size))
                    return {texture, *place};
    const Vector2Int pageSize = isShared ? PageSize : size;
    const int texture = Textures::Create(pageSize, Textures::Format::Color, DecodedPicture::Levels);
    Page& page = Pages().try_emplace(texture, pageSize, SkylinePacker(pageSize)).first->second;
    return {texture, *page.Packer.Place(size)};
}

}

SpriteAtlas::Place SpriteAtlas::Add(DecodedPicture picture) {
    const auto [texture, place] = FindRoom(picture.PaddedSize);
    Page& page = Pages().at(texture);
    ++page.PictureCount;
    // Places and sizes halve with each level: what starts at 64 starts at 32 on level 1.
    for (int level = 0; level < DecodedPicture::Levels; ++level)
        Textures::Write(texture, level, {place.x >> level, place.y >> level},
                        {picture.PaddedSize.x >> level, picture.PaddedSize.y >> level},
                        std::move(picture.LevelPixels[std::size_t(level)]));
    // The region leaves out the padding, which begins Grid pixels before the picture.
    const auto width = float(page.Size.x), height = float(page.Size.y);
    return {texture,
            {float(place.x + DecodedPicture::Grid) / width, float(place.y + DecodedPicture::Grid) / height,
             float(picture.Size.x) / width, float(picture.Size.y) / height}};
}

void SpriteAtlas::Remove(int texture) {
    const auto page = Pages().find(texture);
    // The count drops only when the texture has a page.
    if (page == Pages().end() || --page->second.PictureCount > 0)
        return;
    Textures::Destroy(texture);
    Pages().erase(page);
}

}
