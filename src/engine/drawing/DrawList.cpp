/*
 * Collects a frame's quads in drawing order and splits them into batches that keep within the room
 * for textures and clips. Begin clears the last frame; then Draw calls each drawable, which opens
 * groups and clips, asks CanShow and hands its quads to Add. Groups and clips are stacks: the
 * current group's shares go into colours and greyness, while the innermost clip is stored by its
 * index. Draw puts both stacks back when a drawable throws.
 */
#include "engine/drawing/DrawList.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/drawing/Drawable.hpp"
#include "engine/drawing/Sprites.hpp"

#include <algorithm>
#include <limits>

namespace engine {

namespace {

// Rounds to the nearest step: 0.5 becomes 128.
std::uint32_t Byte(float share) { return std::uint32_t(std::clamp(share, 0.0f, 1.0f) * 255 + 0.5f); }

// The outer area as the inner clip's space sees it; exact unless one is turned against the other.
Rect Seen(const ClipArea& outer, const Matrix4& toInner) {
    // Two opposite corners are enough without a turn between the areas; the minimum and the
    // absolute size also cover mirrored ones.
    const Matrix4 path = toInner * outer.ToWorld;
    const Vector2 a = path.Point(Vector3(outer.Area.Min())).XY(),
                  b = path.Point(Vector3(outer.Area.Max())).XY();
    return {std::min(a.x, b.x), std::min(a.y, b.y), std::abs(b.x - a.x), std::abs(b.y - a.y)};
}

std::string PlaceOf(const Drawable& drawable) {
    // This runs while Draw handles an error, so a drawable without a living holder still needs a
    // name here; a second exception would leave Draw.
    try {
        return drawable.Holder().Path();
    } catch (const GoneError&) {
        return "A " + TypeNameOf(drawable) + " that has ended";
    }
}

// How far it lies beside the screen, whose edges are 1 away from its middle.
float BesideScreen(const Rect& place, const Matrix4& toScreen) {
    // Takes all four corners, as a turned area can reach out with any of them. An area from 1.2 to
    // 1.6 across, at mid height, gives 0.2; one that overlaps the screen's bounds gives less than
    // 0.
    const Vector2 low = place.Min(), high = place.Max();
    constexpr float far = std::numeric_limits<float>::infinity();
    float left = far, right = -far, bottom = far, top = -far;
    for (const Vector2 corner : {low, Vector2{low.x, high.y}, Vector2{high.x, low.y}, high}) {
        const Vector3 point = toScreen.Point(Vector3(corner));
        left = std::min(left, point.x);
        right = std::max(right, point.x);
        bottom = std::min(bottom, point.y);
        top = std::max(top, point.y);
    }
    return std::max({left, -right, bottom, -top}) - 1;
}

// Areas that don't meet give a size of 0, not a negative one: 0 to 4 and 6 to 9 begin at 6 with no
// width.
Rect Common(const Rect& a, const Rect& b) {
    const float left = std::max(a.x, b.x), bottom = std::max(a.y, b.y);
    return {left, bottom, std::max(0.0f, std::min(a.Max().x, b.Max().x) - left),
            std::max(0.0f, std::min(a.Max().y, b.Max().y) - bottom)};
}

}

// The reported errors stay, or each frame would log them again.
void DrawList::Begin(const Matrix4& toScreen) {
    _toScreen = toScreen;
    _quads.clear();
    _batches.clear();
    _clips.clear();
    _groups.clear();
    _openClips.clear();
    _group = {};
    _isIncomplete = false;
}

void DrawList::Draw(Drawable& drawable) {
    // Draws can nest, so the outer drawable is put back at the end; CanShow names the current one
    // in its report.
    const Drawable* outer = std::exchange(_drawn, &drawable);
    const Group group = _group;
    const std::size_t groupCount = _groups.size(), clipCount = _openClips.size();
    // Covers the clips around it with an entry that means none. The resize below removes it, along
    // with clips left open by an exception.
    if (!drawable.IsMaskable())
        _openClips.push_back(NoClip);
    try {
        drawable.Draw(*this);
    } catch (...) {
        Report(drawable, ErrorText(std::current_exception()));
        if (drawable.IsHiddenWhenBroken())
            drawable.SetEnabled(false);
        // A drawable that threw may have left groups open, which would fade all that follows.
        _group = group;
        _groups.resize(groupCount);
    }
    _openClips.resize(clipCount);
    _drawn = outer;
}

// Says the same only once, since it comes back with each frame.
void DrawList::Report(const Drawable& drawable, const std::string& error) {
    const std::string text = PlaceOf(drawable) + " can't be drawn: " + error;
    if (_reported.insert(text).second)
        DebugLog::Error(text);
}

void DrawList::BeginGroup(float alpha, float grey, bool ignoresOuter) {
    // Saves the outer shares for EndGroup, so each begin needs its end. Opacity multiplies while
    // greyness takes the larger: 0.5 within 0.5 gives 0.25, but grey 0.3 within 0.8 stays 0.8.
    _groups.push_back(_group);
    if (ignoresOuter)
        _group = {};
    _group = {_group.Alpha * alpha, std::max(_group.Grey, grey)};
}

void DrawList::EndGroup() {
    _group = _groups.back();
    _groups.pop_back();
}

void DrawList::BeginClip(const ClipArea& area) {
    const Matrix4 toLocal = area.ToWorld.Inverse();
    Clip clip{.Area = area};
    // The outer area was already cut by those around it, so looking at the innermost one is
    // enough.
    if (!_openClips.empty() && _openClips.back() != NoClip)
        clip.Area.Area = Common(area.Area, Seen(_clips[_openClips.back()].Area, toLocal));
    const Vector2 center = clip.Area.Area.Center();
    const float* m = toLocal.m;
    // Taking off the centre makes positions count from the clip's middle, so a point is inside
    // when its absolute x and y are within the half size.
    clip.Rows = {m[0], m[4], m[8], m[12] - center.x, m[1], m[5], m[9], m[13] - center.y};
    clip.Size = {clip.Area.Area.width / 2, clip.Area.Area.height / 2, area.Softness.x, area.Softness.y};
    _openClips.push_back(_clips.size());
    _clips.push_back(clip);
}

// Only closes the clip. Its entry in _clips stays until Begin, since batches refer to it by index.
void DrawList::EndClip() { _openClips.pop_back(); }

PackedColor DrawList::Pack(const Color& color) const {
    return PackAlone(color.WithAlpha(color.a * _group.Alpha));
}

// Red is the lowest byte: opaque red packs to 0xFF0000FF.
PackedColor DrawList::PackAlone(const Color& color) {
    return Byte(color.r) | Byte(color.g) << 8 | Byte(color.b) << 16 | Byte(color.a) << 24;
}

// Must be called from within a drawable's Draw, as the report needs _drawn. The far test comes
// first, so sprites well off the screen are neither read nor reported.
bool DrawList::CanShow(const Sprite& sprite, const Matrix4& toWorld, const Rect& place) {
    constexpr float near = 0.5f;
    const float distance = BesideScreen(place, _toScreen * toWorld);
    if (distance >= near)
        return false;
    if (&sprite == &Sprites::Missing()) {
        Report(*_drawn, "it has no picture; a plain area has ui/white");
        return false;
    }
    if (distance > 0) {
        Sprites::ReadAhead(sprite);
        return false;
    }
    const bool isReady = Sprites::Want(sprite);
    // One sprite that isn't ready marks the whole frame, and later ready ones don't undo it.
    _isIncomplete |= !isReady;
    return isReady;
}

void DrawList::Add(Quad quad, int texture) {
    const std::size_t clip = _openClips.empty() ? NoClip : _openClips.back();
    // Tries the last batch alone, because joining an earlier one would break the back to front
    // order. A fifth texture or a 33rd clip value opens a new batch, whose empty tables have room
    // for both.
    auto slot = _batches.empty() ? std::nullopt : _batches.back().Textures.PlaceOf(texture);
    auto clipSlot = slot ? _batches.back().Clips.PlaceOf(clip) : std::nullopt;
    if (!clipSlot) {
        Batch& batch = _batches.emplace_back(_quads.size());
        slot = batch.Textures.PlaceOf(texture);
        clipSlot = batch.Clips.PlaceOf(clip);
    }
    quad.Slot = *slot;
    quad.Clip = *clipSlot;
    quad.Grey = std::max(quad.Grey, std::uint8_t(Byte(_group.Grey)));
    _quads.push_back(quad);
}

std::array<float, DrawList::ClipCount * 12> DrawList::ClipsOf(const Batch& batch) const {
    std::array<float, ClipCount * 12> values{};
    for (std::size_t place = 0; place < batch.Clips.Count; ++place) {
        const std::size_t clip = batch.Clips.Values[place];
        float* to = &values[place * 12];
        if (clip == NoClip) {
            // The rows stay 0, so every point lands on the middle of a huge area and nothing is
            // cut.
            to[8] = to[9] = 1e9f;
            continue;
        }
        to = std::ranges::copy(_clips[clip].Rows, to).out;
        std::ranges::copy(_clips[clip].Size, to);
    }
    return values;
}

}
