/*
 * Loads typefaces with FreeType and turns letters into distance fields on shared texture pages.
 * Get keeps one font per name, and GetGlyph draws a letter the first time it is asked for and
 * answers from memory afterwards. A letter the font lacks is taken from the fallback fonts. Pixel
 * measures are divided by PictureSize, so that callers get shares of the font size.
 */
#include "engine/drawing/Font.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/drawing/DistanceField.hpp"
#include "engine/drawing/SkylinePacker.hpp"
#include "engine/drawing/Textures.hpp"
#include "engine/storage/Files.hpp"

#include <ft2build.h>
#include FT_FREETYPE_H

#include <array>
#include <map>
#include <unordered_map>

namespace engine {

namespace {

std::filesystem::path FileOf(std::string_view name) { return ContentFile("fonts", name, ".ttf"); }

constexpr int PictureSize = 64; // of a letter's height in its texture
// 64 * 0.25 = 16 pixels of margin on each side of a letter.
constexpr int Spread = int(PictureSize * Font::Reach);
constexpr Vector2Int PageSize{1024, 1024};
constexpr const char* UsualFont = "LilitaOne";
// For what a font lacks, read with the first such letter: Latin, Cyrillic, Greek and Japanese; what is left
// of Chinese; Korean. A letter that none of them has takes no room.
constexpr const char* OtherScripts[]{"MPlusRounded", "ZcoolKuaiLe", "Jua"};
// The first of them has it too, but texts run from left to right only.
constexpr bool IsHebrew(char32_t letter) { return letter >= 0x590 && letter < 0x600; }

FT_Library Library() {
    static const FT_Library library = [] {
        FT_Library made = nullptr;
        FT_Init_FreeType(&made);
        return made;
    }();
    return library;
}

// Letters of all fonts lie together, so that a screen's texts need one texture.
std::pair<int, Vector2Int> FindRoom(Vector2Int size) {
    // The texture and its packer belong together; 0 means that there is no page yet. When a page
    // is full both are replaced, and older glyphs keep the number of theirs. A size must fit an
    // empty page, since the second result isn't checked.
    static int texture = 0;
    static SkylinePacker packer(PageSize);
    std::optional<Vector2Int> place = texture ? packer.Place(size) : std::nullopt;
    if (!place) {
        texture = Textures::Create(PageSize, Textures::Format::Distance);
        packer = SkylinePacker(PageSize);
        place = packer.Place(size);
    }
    return {texture, *place};
}

}

struct Font::Face {
    // FreeType reads from these bytes without copying them, so they must outlive the handle and
    // stay unchanged.
    std::string File;
    FT_Face Handle = nullptr;
    // A quick way to the first 128 letters. The pointers lead into Glyphs, whose elements keep
    // their addresses when the map grows.
    std::array<const Glyph*, 128> Usual{};
    std::unordered_map<char32_t, Glyph> Glyphs;

    ~Face() { FT_Done_Face(Handle); }
    bool Has(char32_t letter) const {
        return Handle && !IsHebrew(letter) && FT_Get_Char_Index(Handle, letter) != 0;
    }
};

Font::Font(std::string name) : _name(std::move(name)), _face(std::make_unique<Face>()) {
    _face->File = ReadFile(FileOf(_name)).value_or("");
    const auto* bytes = reinterpret_cast<const FT_Byte*>(_face->File.data());
    // An unreadable file leaves no bytes, so this fails too; the heights then keep their defaults
    // and the handle stays null.
    if (FT_New_Memory_Face(Library(), bytes, FT_Long(_face->File.size()), 0, &_face->Handle) != 0) {
        DebugLog::Error("There is no font " + _name + "; its texts stay empty");
        return;
    }
    const FT_Face face = _face->Handle;
    FT_Set_Pixel_Sizes(face, 0, PictureSize);
    const float unit = 1.0f / face->units_per_EM;
    _lineHeight = face->height * unit;
    const Glyph& capital = GetGlyph('H');
    // The picture has the margin above and below: an H of 46 pixels is 78 / 64 high with it, and
    // 46 / 64 without.
    _capitalHeight = capital.Place.height - 2 * Reach;
}

Font::~Font() = default;

const Glyph& Font::GetGlyph(char32_t letter) {
    if (letter < _face->Usual.size() && _face->Usual[letter])
        return *_face->Usual[letter];
    // The entry is made before drawing, so a letter that can't be drawn stays as an empty glyph
    // and isn't tried again.
    const auto [place, isNew] = _face->Glyphs.try_emplace(letter);
    if (isNew && _face->Handle)
        DrawGlyph(letter, place->second);
    if (letter < _face->Usual.size())
        _face->Usual[letter] = &place->second;
    return place->second;
}

void Font::DrawGlyph(char32_t letter, Glyph& glyph) {
    if (!_face->Has(letter)) {
        for (const char* name : OtherScripts)
            if (const FontHandle other = Get(name); other->_face->Has(letter)) {
                // Copies the measures too, which fit because they are shares of the font size in
                // either font.
                glyph = other->GetGlyph(letter);
                return;
            }
        return;
    }
    const FT_Face face = _face->Handle;
    if (FT_Load_Char(face, letter, FT_LOAD_NO_HINTING) != 0)
        return;
    // The advance is a 16.16 fixed-point number: 32 pixels are 2097152, which gives 0.5. It is set
    // before the picture, so a space still moves the pen.
    glyph.Advance = float(face->glyph->linearHoriAdvance) / 65536 / PictureSize;
    const FT_GlyphSlot slot = face->glyph;
    if (FT_Render_Glyph(slot, FT_RENDER_MODE_NORMAL) != 0 || slot->bitmap.width == 0)
        return;
    const Vector2Int inner{int(slot->bitmap.width), int(slot->bitmap.rows)};
    Pixels coverage;
    // Goes row by row, because the bitmap's pitch can be larger than its width.
    for (int row = 0; row < inner.y; ++row)
        coverage.insert(coverage.end(), slot->bitmap.buffer + row * slot->bitmap.pitch,
                        slot->bitmap.buffer + row * slot->bitmap.pitch + inner.x);
    const Vector2Int size{inner.x + 2 * Spread, inner.y + 2 * Spread};
    // One more pixel each way keeps neighbours apart, so that they don't bleed into each other
    // when the texture is smoothed.
    const auto [texture, place] = FindRoom({size.x + 1, size.y + 1});
    // The function owns its copy of the coverage, since the slot's bitmap changes with the next
    // letter loaded.
    Textures::Write(texture, place, size, [coverage = std::move(coverage), inner] {
        return DistanceField(coverage, inner, Spread);
    });
    glyph.Texture = texture;
    constexpr float Unit = 1.0f / PictureSize;
    // FreeType gives the top edge above the baseline, while Place wants the bottom: for a top of
    // 46 and a full height of 78 it is (46 + 16 - 78) / 64 = -0.25.
    glyph.Place = {float(slot->bitmap_left - Spread) * Unit, float(slot->bitmap_top + Spread - size.y) * Unit,
                   float(size.x) * Unit, float(size.y) * Unit};
    glyph.Region = {float(place.x) / PageSize.x, float(place.y) / PageSize.y, float(size.x) / PageSize.x,
                    float(size.y) / PageSize.y};
}

float Font::Kerning(char32_t left, char32_t right) {
    // Stays 0 without a face or a kerning table. FreeType counts in 64ths of a pixel, so -128 is 2
    // pixels closer, or -0.03125.
    FT_Vector kerning{};
    const FT_Face face = _face->Handle;
    if (face && FT_HAS_KERNING(face))
        FT_Get_Kerning(face, FT_Get_Char_Index(face, left), FT_Get_Char_Index(face, right),
                       FT_KERNING_UNFITTED, &kerning);
    return float(kerning.x) / 64 / PictureSize;
}

FontHandle Font::Get(std::string_view name) {
    static std::map<std::string, FontHandle, std::less<>> fonts;
    // An empty name and the usual name share one entry. Making a font can call Get again for a
    // fallback; the reference holds, as a std::map doesn't move its elements.
    auto& font = fonts[std::string(name.empty() ? UsualFont : name)];
    if (!font)
        font = std::make_shared<Font>(std::string(name.empty() ? UsualFont : name));
    return font;
}

bool TextForm<FontHandle>::FromText(FontHandle& font, std::string_view name) {
    // Succeeds for a missing file too, with a font whose texts stay empty; Exists is what looks
    // for the file.
    font = Font::Get(name);
    return true;
}

bool TextForm<FontHandle>::Exists(std::string_view name) { return std::filesystem::exists(FileOf(name)); }

}
