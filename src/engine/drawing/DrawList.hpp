#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/math/Rotation.hpp"

#include <array>
#include <cstdint>
#include <set>
#include <vector>

namespace engine {

// A colour as the graphics card reads it.
using PackedColor = std::uint32_t;

class Drawable;

// One four-sided piece of the picture, as the graphics card reads it.
struct Quad {
    enum Kinds : std::uint8_t { Picture, Letter };

    Vector3 Corner; // the lower left one, in the world
    Vector3 Right;  // from there to the lower right
    Vector3 Up;
    // The texture's coordinates at the left, bottom, right and top.
    float Left = 0, Bottom = 1, End = 1, Top = 0;
    // Lower left, lower right, upper left, upper right.
    std::array<PackedColor, 4> Colors{};
    PackedColor Replacement = 0;
    std::uint8_t Slot = 0;
    Kinds Kind = Picture;
    std::uint8_t Clip = 0;
    std::uint8_t Grey = 0;
    float Additive = 0;
    // A picture's arc: where it begins, clockwise from the top, and how far it goes, in turns. A letter's
    // edge: how far it lies outside, and how soft it is, as shares of the distance field.
    float From = 0, Extent = 1;
};

// Cuts what is drawn to a rectangle.
struct ClipArea {
    Matrix4 ToWorld;
    Rect Area;
    // How far inwards from the edges the picture fades in, across and down.
    Vector2 Softness;
};

// What one frame draws, back to front. Its memory is used again by the next frame.
class DrawList {
public:
    // The frame's camera tells what lies outside of the screen.
    void Begin(const Matrix4& toScreen);

    // What fails is switched off with a log line, and the rest still shows. Canvases draw their parts with
    // this too.
    void Draw(Drawable& drawable);

    // Until the group ends, everything is less opaque and greyer by these shares. Groups may stand in groups;
    // one that ignores the groups around it has only its own opacity.
    void BeginGroup(float alpha, float grey = 0, bool ignoresOuter = false);
    void EndGroup();
    // Until the clip ends, only what lies in its area shows. A clip in a clip shows what both show.
    void BeginClip(const ClipArea& clip);
    void EndClip();

    float GroupAlpha() const { return _group.Alpha; }
    // The colour with the groups' opacity.
    PackedColor Pack(const Color& color) const;
    static PackedColor PackAlone(const Color& color);
    // False when nothing of the sprite can show in this place: beside the screen, where it is read only when
    // it is near, or before it is read. The frame is then drawn anew when it is there.
    bool CanShow(const Sprite& sprite, const Matrix4& toWorld, const Rect& place);
    // The quad is drawn with the texture, the groups' greyness and the clip.
    void Add(Quad quad, int texture);

private:
    void Report(const Drawable& drawable, const std::string& error);
    friend class Renderer;
    static constexpr std::size_t TextureCount = 4;
    static constexpr std::size_t ClipCount = 32;
    static constexpr std::size_t NoClip = SIZE_MAX;

    struct Group {
        float Alpha = 1;
        float Grey = 0;
    };
    struct Clip {
        ClipArea Area;
        // As the shader reads it: two rows that lead from the world into the clip's own space, about its
        // middle, and half its size with its softness.
        std::array<float, 8> Rows{};
        std::array<float, 4> Size{};
    };
    // Numbers the few different values that one draw call can use.
    template <class T, std::size_t Room>
    struct Table {
        std::array<T, Room> Values{};
        std::size_t Count = 0;
        // None when the value is new and there is no more room.
        std::optional<std::uint8_t> PlaceOf(T value) {
            for (std::size_t place = Count; place-- > 0;)
                if (Values[place] == value)
                    return std::uint8_t(place);
            if (Count == Room)
                return std::nullopt;
            Values[Count] = value;
            return std::uint8_t(Count++);
        }
    };
    // What goes to the graphics card in one draw call.
    struct Batch {
        std::size_t FirstQuad = 0;
        Table<int, TextureCount> Textures;
        Table<std::size_t, ClipCount> Clips;
    };

    // Three times four numbers for each.
    std::array<float, ClipCount * 12> ClipsOf(const Batch& batch) const;

    Matrix4 _toScreen;
    std::vector<Quad> _quads;
    std::vector<Batch> _batches;
    std::vector<Clip> _clips;
    std::vector<Group> _groups;
    std::vector<std::size_t> _openClips;
    Group _group;
    bool _isIncomplete = false;
    const Drawable* _drawn = nullptr;
    std::set<std::string> _reported;
};

}
