/*
 * Finds pictures by address and brings their pixels into the atlas when they are needed. Get gives
 * a sprite with its size at once; Prepare, ReadAhead or Want then has a worker decode it, and
 * LoadWanted waits for the results and places them in textures. WatchAnew and ForgetUnseen are
 * used as a pair: the first clears the marks that reading and drawing set, the second frees what
 * has stayed unmarked. The tables here have no lock, and only the decoding runs on workers.
 */
#include "engine/drawing/Sprites.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/base/Memory.hpp"
#include "engine/base/Workers.hpp"
#include "engine/drawing/SpriteAtlas.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"

#include <algorithm>
#include <map>
#include <set>
#include <unordered_map>

namespace engine {

namespace {

// What content/art/sprites.json tells of a picture beyond its pixels.
struct SpriteDetails {
    Vector4 Border;
    Vector2 Pivot{0.5f, 0.5f};
    float Scale = 1; // what one of its pixels covers
};
BOOST_DESCRIBE_STRUCT(SpriteDetails, (), (Border, Pivot, Scale))

struct LoadedSprite final : Sprite, public std::enable_shared_from_this<LoadedSprite> {
    std::filesystem::path File; // none for the placeholder
    std::string Image;          // what a file would hold, for a picture without one
    // Valid from the start of reading until Finish takes the result or ForgetUnseen drops it.
    std::future<DecodedPicture> Picture;
    // Set whenever the pixels are asked for, also in advance.
    bool WasSeen = false;

    // Gives back the sprite's share of its texture, the counterpart of the Add in Place.
    ~LoadedSprite() { SpriteAtlas::Remove(Texture); }
};

// With is_transparent here and in equal_to<>, the maps can be searched by a string_view without
// building a string.
struct AddressHash {
    using is_transparent = void;
    std::size_t operator()(std::string_view address) const { return std::hash<std::string_view>()(address); }
};
template <class T>
using ByAddress = std::unordered_map<std::string, T, AddressHash, std::equal_to<>>;

std::filesystem::path Folder() { return ContentFolder() / "art"; }

std::filesystem::path FileOf(std::string_view address) {
    // When both files exist, the .webp is taken.
    for (const char* extension : {".webp", ".png"})
        if (auto file = ContentFile("art", address, extension); std::filesystem::exists(file))
            return file;
    return {};
}

struct PictureFile {
    std::filesystem::path Path;
    Vector2Int Size;
};
// None for a picture that is missing. The others are remembered, since every panel that opens asks for its
// own.
const PictureFile* FindPicture(std::string_view address) {
    static std::filesystem::path folder;
    static ByAddress<PictureFile> found;
    // Another content folder makes all remembered paths and sizes void.
    if (folder != Folder()) {
        folder = Folder();
        found.clear();
    }
    if (const auto place = found.find(address); place != found.end())
        return &place->second;
    const auto path = FileOf(address);
    const auto size = path.empty() ? std::nullopt : PictureSize(path);
    // A missing picture is not remembered, so it is looked for again at the next call. The pointer
    // outlives later insertions, since an unordered_map does not move its elements, but not a
    // change of folder.
    return size ? &found.emplace(address, PictureFile{path, *size}).first->second : nullptr;
}

const std::map<std::string, SpriteDetails, std::less<>>& AllDetails() {
    static std::filesystem::path folder;
    static std::map<std::string, SpriteDetails, std::less<>> all;
    if (folder == Folder())
        return all;
    // Set before the file is read, so that a broken one is logged once and not at every lookup.
    folder = Folder();
    all.clear();
    try {
        if (const auto file = ReadFile(folder / "sprites.json"))
            for (const auto& [address, details] : ParseJson(*file).items())
                all[address] = FromJson<SpriteDetails>(details);
    } catch (const std::exception& error) {
        DebugLog::Error("The borders in art/sprites.json are not used: " + std::string(error.what()));
    }
    return all;
}

DecodedPicture PrepareDrawn(Vector2Int size, const Pixels& pixels) {
    return PreparePicture({size, pixels.data(), 4, size.x * 4});
}

constexpr Vector2Int PlaceholderSize{96, 128};

// A soft checked card: seen at once by whoever looks for it, and no eyesore to a player.
DecodedPicture DrawPlaceholder() {
    constexpr int Corner = 12;
    Pixels pixels;
    for (int y = 0; y < PlaceholderSize.y; ++y)
        for (int x = 0; x < PlaceholderSize.x; ++x) {
            const bool isLight = (x / 16 + y / 16) % 2 == 0;
            // How far the pixel reaches into a corner, the same from both sides: x = 0 and x = 95
            // both give 12. Only where both parts are positive does the rounding apply; (12, 12)
            // is about 17 long, more than 12, and so transparent.
            const Vector2 corner{float(std::max(Corner - x, x + 1 + Corner - PlaceholderSize.x)),
                                 float(std::max(Corner - y, y + 1 + Corner - PlaceholderSize.y))};
            const bool isOutside = corner.x > 0 && corner.y > 0 && corner.Length() > Corner;
            // The blue part is a fifth stronger, 190 becoming 228, which still fits a byte.
            const std::uint8_t shade = isLight ? 190 : 160, opacity = isOutside ? 0 : 204;
            pixels.insert(pixels.end(), {shade, shade, std::uint8_t(shade * 6 / 5), opacity});
        }
    return PrepareDrawn(PlaceholderSize, pixels);
}

DecodedPicture ReadPicture(const std::filesystem::path& path) {
    if (path.empty())
        return DrawPlaceholder();
    const auto file = ReadFile(path);
    return DecodePicture(file ? *file : "");
}

void StartReading(LoadedSprite& sprite) {
    sprite.WasSeen = true;
    // A reading that runs or has finished is not begun again. The worker gets copies of path and
    // image, since the sprite may be gone before it runs.
    if (!sprite.Picture.valid())
        sprite.Picture = Workers::Do([file = sprite.File, image = sprite.Image] {
            return image.empty() ? ReadPicture(file) : DecodePicture(image);
        });
}

// The number alone is not enough, since a sprite can still hold one whose texture went with an
// earlier window.
bool HasTexture(const Sprite& sprite) { return sprite.Texture && Textures::Exists(sprite.Texture); }

// What the worker threw comes out of get() here. Either way the future is empty afterwards, so the
// picture can be read anew once its texture is gone.
DecodedPicture Finish(LoadedSprite& sprite) {
    try {
        return sprite.Picture.get();
    } catch (const std::exception& error) {
        DebugLog::Error("The picture " + sprite.Address +
                        " can't be read, a placeholder stands in: " + error.what());
        return DrawPlaceholder();
    }
}

void Place(LoadedSprite& sprite, DecodedPicture picture) {
    SpriteAtlas::Remove(sprite.Texture); // when an earlier window's card had it
    const auto place = SpriteAtlas::Add(std::move(picture));
    sprite.Texture = place.Texture;
    sprite.Region = place.Region;
}

std::shared_ptr<LoadedSprite> Load(std::string_view address) {
    auto sprite = std::make_shared<LoadedSprite>();
    sprite->Address = address;
    const PictureFile* picture = FindPicture(address);
    if (picture)
        sprite->File = picture->Path;
    else
        DebugLog::Error("There is no picture " + std::string(address) + ", a placeholder stands in");
    const Vector2Int size = picture ? picture->Size : PlaceholderSize;
    sprite->Size = {float(size.x), float(size.y)};
    // A picture of 200 by 100 with a Scale of 0.5 gets the size 100 by 50; the border is taken as
    // it is written.
    if (const auto details = AllDetails().find(address); details != AllDetails().end()) {
        sprite->Border = details->second.Border;
        sprite->Pivot = details->second.Pivot;
        sprite->Size = sprite->Size * details->second.Scale;
    }
    return sprite;
}

// All sprites of the game are made here.
LoadedSprite& Loaded(const Sprite& sprite) {
    return const_cast<LoadedSprite&>(static_cast<const LoadedSprite&>(sprite));
}

// Weak, so that a sprite lives only as long as somebody holds it. The entry stays behind and is
// filled again by Get.
ByAddress<std::weak_ptr<LoadedSprite>>& Known() {
    static ByAddress<std::weak_ptr<LoadedSprite>> known;
    return known;
}

bool isWindowExpected = false;
bool takesNoTime = false;

// Strong, so that a sprite whose last owner lets go still lives until LoadWanted has placed it.
std::vector<std::shared_ptr<LoadedSprite>>& Wanted() {
    static std::vector<std::shared_ptr<LoadedSprite>> wanted;
    return wanted;
}

}

bool Sprites::Exists(std::string_view address) { return !FileOf(address).empty(); }

SpriteHandle Sprites::Get(std::string_view address) {
    static std::set<SpriteHandle> missing;
    const auto place = Known().find(address);
    auto sprite = place == Known().end() ? nullptr : place->second.lock();
    // An entry whose sprite has died is replaced, so all living handles that Get gave for one
    // address share one sprite.
    if (!sprite)
        Known()[std::string(address)] = sprite = Load(address);
    if (sprite->File.empty())
        missing.insert(sprite); // kept, so that it is logged once
    return sprite;
}

SpriteHandle Sprites::Make(std::string name, std::string image) {
    // Decoded at once for its size, and so that an unreadable image throws here. The pixels are
    // dropped; the bytes are kept and decoded again when the sprite is to be drawn. It does not
    // enter Known, so WatchAnew and ForgetUnseen pass it over.
    const Vector2Int size = DecodePicture(image).Size;
    auto sprite = std::make_shared<LoadedSprite>();
    sprite->Address = std::move(name);
    sprite->Size = {float(size.x), float(size.y)};
    sprite->Image = std::move(image);
    return sprite;
}

const Sprite& Sprites::Missing() {
    static const Sprite missing{.Size = {1, 1}};
    return missing;
}

void Sprites::ExpectWindow() { isWindowExpected = true; }

void Sprites::ReadInNoTime() { takesNoTime = true; }

void Sprites::Prepare(std::span<const SpriteHandle> sprites) {
    if (!isWindowExpected)
        return;
    for (const SpriteHandle& sprite : sprites)
        if (sprite && !HasTexture(*sprite))
            StartReading(Loaded(*sprite));
}

// Only looks and begins nothing: a sprite without a texture that nobody asked for counts as not
// ready. Null handles count as ready.
bool Sprites::AreReady(std::span<const SpriteHandle> sprites) {
    return !isWindowExpected || std::ranges::all_of(sprites, [](const SpriteHandle& sprite) {
        if (!sprite || HasTexture(*sprite))
            return true;
        const auto& picture = Loaded(*sprite).Picture;
        if (takesNoTime && picture.valid())
            picture.wait();
        // Waiting for zero seconds only asks for the state and leaves the result for Finish.
        return picture.valid() && picture.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
    });
}

void Sprites::ReadAhead(const Sprite& sprite) {
    // Marked here too, since a sprite that already has its texture never gets to StartReading.
    Loaded(sprite).WasSeen = true;
    if (!HasTexture(sprite))
        StartReading(Loaded(sprite));
}

bool Sprites::Want(const Sprite& sprite) {
    ReadAhead(sprite);
    if (HasTexture(sprite))
        return true;
    const auto wanted = Loaded(sprite).shared_from_this();
    // Each sprite may stand in the list only once: a second entry would make Finish call get() on
    // a future that is already empty.
    if (std::ranges::find(Wanted(), wanted) == Wanted().end())
        Wanted().push_back(wanted);
    return false;
}

void Sprites::WatchAnew() {
    if (!isWindowExpected)
        return;
    for (const auto& [address, known] : Known())
        if (const auto sprite = known.lock())
            sprite->WasSeen = false;
}

void Sprites::ForgetUnseen() {
    if (!isWindowExpected)
        return;
    std::set<int> seenTextures;
    // Strong handles, so that no sprite dies between the two loops.
    std::vector<std::shared_ptr<LoadedSprite>> loaded;
    for (const auto& [address, known] : Known())
        if (const auto sprite = known.lock()) {
            loaded.push_back(sprite);
            if (sprite->WasSeen)
                seenTextures.insert(sprite->Texture);
        }
    for (const auto& sprite : loaded) {
        // Textures go as a whole: if one picture in texture 3 was seen, all of its pictures stay.
        // The number is set to 0, so that the destructor does not give the same share back twice.
        if (!seenTextures.contains(sprite->Texture))
            SpriteAtlas::Remove(std::exchange(sprite->Texture, 0));
        if (!sprite->WasSeen)
            sprite->Picture = {}; // read ahead for nothing
    }
    ReturnFreedMemory();
}

void Sprites::LoadWanted() {
    // The list is emptied first, so that what is wanted from now on belongs to the next round.
    auto wanted = std::exchange(Wanted(), {});
    // The highest first: so they lie closer in their textures.
    std::ranges::stable_sort(wanted, std::greater(), [](const auto& sprite) { return sprite->Size.y; });
    // Finish waits for one picture at a time, while the workers go on with the others.
    for (const auto& sprite : wanted)
        Place(*sprite, Finish(*sprite));
}

std::vector<std::string> Sprites::AllAddresses() {
    std::vector<std::string> addresses;
    std::error_code error;
    // With the error code, a folder that can't be opened gives an empty list instead of an
    // exception.
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Folder(), error))
        if (entry.path().extension() == ".webp" || entry.path().extension() == ".png")
            addresses.push_back(
                entry.path().lexically_relative(Folder()).replace_extension().generic_string());
    std::ranges::sort(addresses);
    return addresses;
}

// Succeeds also for a missing picture, which gets the placeholder; an empty address gives a null
// handle.
bool TextForm<SpriteHandle>::FromText(SpriteHandle& sprite, std::string_view address) {
    sprite = address.empty() ? nullptr : Sprites::Get(address);
    return true;
}

bool TextForm<SpriteHandle>::Exists(std::string_view address) { return Sprites::Exists(address); }

}
