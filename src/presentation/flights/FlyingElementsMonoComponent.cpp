/*
 * Runs one flight of icons from start to end. Play turns both places into local points, lays out
 * one path for each icon and waits for the first landing. From then on OnUpdate moves the time,
 * follows the target, counts landings and destroys the object when the last flash has faded. Draw
 * reads that same state: paths before _landedCount are done, the others are still drawn.
 */
#include "presentation/flights/FlyingElementsMonoComponent.hpp"

#include "engine/drawing/DrawList.hpp"
#include "engine/drawing/Picture.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "presentation/flights/FlightTarget.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

namespace {

constexpr std::int64_t mostBursts = 10;
constexpr float turnsASecond = 1.3f;
constexpr float flashSeconds = 0.25f;
constexpr float trailSeconds = 0.11f;

// Where a picture's right and upper sides point, and how far it is stretched that way.
struct Axes {
    Vector2 Right{1, 0}, Up{0, 1};

    // The way has to be of length 1, or the picture changes size. Up is the way turned by a
    // quarter: (0, 1) gives (-1, 0).
    static Axes Along(Vector2 way) { return {way, {-way.y, way.x}}; }
    // Upright, but longer along a way and slimmer across it.
    static Axes Stretched(Vector2 way, float longer) {
        // The two factors multiply to 1, so the area stays the same. For the way (1, 0) and 1.25,
        // Right becomes (1.25, 0) and Up (0, 0.8). The way has to be of length 1 here too.
        const float slimmer = 1 / longer, skew = (longer - slimmer) * way.x * way.y;
        return {{longer * way.x * way.x + slimmer * way.y * way.y, skew},
                {skew, longer * way.y * way.y + slimmer * way.x * way.x}};
    }
};

void DrawAbout(DrawList& list, const Matrix4& space, Vector2 middle, const Axes& axes, const Sprite& sprite,
               Vector2 size, const Color& color, const Material* material = nullptr) {
    Matrix4 place;
    place.m[0] = axes.Right.x, place.m[1] = axes.Right.y;
    place.m[4] = axes.Up.x, place.m[5] = axes.Up.y;
    place.m[12] = middle.x, place.m[13] = middle.y;
    // The rectangle starts at minus half the size, which puts the picture's middle on the given
    // point and lets it turn about it.
    Picture().Draw(list, space * place, {-size.x / 2, -size.y / 2, size.x, size.y}, sprite, color, material);
}

const Material& Glowing() {
    static const Material material{.IsAdditive = true};
    return material;
}

}

Task<> FlyingElementsMonoComponent::Play(Ref<Transform> from, Ref<Transform> to, FlyingLook look,
                                         std::int64_t rewardValue, Landing landing) {
    // Without both ends there is no way to fly: the object goes, and the task ends at once.
    if (!from || !to) {
        Holder().Destroy();
        co_return;
    }
    _look = std::move(look);
    _to = to;
    _landing = landing;
    const Matrix4 toLocal = GetTransform().ToLocal();
    _begin = toLocal.Point(from->Position()).XY();
    _end = toLocal.Point(to->Position()).XY();
    // Clamped while still 64 bits wide, so a huge reward can't overflow the int. Zero and less
    // count as 1.
    const int bursts = int(std::clamp<std::int64_t>(rewardValue, 1, mostBursts));
    // A reward of 1 sends a single icon, not a burst; 3 sends three bursts, and 500 sends ten.
    const int count = bursts == 1 ? 1 : bursts * _flight.IconsPerBurst;
    for (int index = 0; index < count; ++index)
        _paths.emplace_back(_flight, index, count);
    // By the clock, so that nobody waits for a flight that can't go on.
    _pace = float(Pace::Current().Speed());
    // If the object is destroyed first, the cancel becomes a result that is dropped here, so the
    // waiting caller goes on as after a landing.
    co_await WasCancelled(Pause(_paths.front().LandingTime(), DestroyToken()));
}

void FlyingElementsMonoComponent::OnUpdate() {
    const float seconds = float(Holder().GetWorld().Loop().DeltaTime()) * _pace;
    _time += seconds;
    // Fades from 1 to 0 in a quarter of a second, about 15 frames at 60 a second. The floor makes
    // the test for exactly 0 below come true.
    _light = std::max(_light - seconds / flashSeconds, 0.0f);
    // The target may move during the flight. When it is gone, the icons go on to its last known
    // place.
    if (_to)
        _end = GetTransform().ToLocal().Point(_to->Position()).XY();
    LandThoseDue();
    // Before Play there are no paths, and the object must not go yet.
    if (!_paths.empty() && _landedCount == _paths.size() && _light == 0)
        Holder().Destroy();
}

void FlyingElementsMonoComponent::LandThoseDue() {
    // A loop, since a long frame can bring several landings. It stops at the first path that isn't
    // due, and so counts on paths in the order of their landings.
    for (; _landedCount < _paths.size() && _paths[_landedCount].LandingTime() <= _time; ++_landedCount) {
        _light = 1;
        if (_landing == Landing::Pumps && _to)
            FlightTarget::Of(_to->Holder()).Pump(_pumpScaleValue);
    }
}

void FlyingElementsMonoComponent::Draw(DrawList& list) {
    if (_light > 0 && _flash)
        DrawAbout(list, GetTransform().ToWorld(), _end, {}, *_flash, Vector2(2.4f, 2.4f) * _flight.Size,
                  _look.Light.WithAlpha(_light * 0.45f), &Glowing());
    // Backwards, so that earlier icons lie over later ones. With 5 paths and 2 landed it draws 4,
    // 3 and 2; the comparison comes before the decrement, which keeps the unsigned index from
    // wrapping.
    for (std::size_t index = _paths.size(); index-- > _landedCount;)
        DrawIcon(list, index);
}

void FlyingElementsMonoComponent::DrawIcon(DrawList& list, std::size_t index) const {
    const FlightPath::Moment now = _paths[index].At(_time, _begin, _end);
    if (now.Scale <= 0)
        return;
    const float size = _flight.Size * now.Scale;
    const Matrix4& space = GetTransform().ToWorld();
    Axes axes;
    if (now.IsFlying) {
        // From a place where it has been, so that the trail of a bent way doesn't stick out of it.
        const Vector2 tail = _paths[index].At(_time - trailSeconds, _begin, _end).Position;
        const Vector2 step = now.Position - tail;
        const float length = std::max(step.Length(), 0.001f);
        const Vector2 way = step / length;
        // Faster icons are longer: 300 units within the trail's time give 1.15, and from 600 units
        // on it stays at 1.3.
        axes = Axes::Stretched(way, 1 + std::min(length / 2000, 0.3f));
        // Drawn before the icon, which therefore lies on top. It reaches from the tail to the
        // icon's middle.
        if (_trail)
            DrawAbout(list, space, Mix(tail, now.Position, 0.5f), Axes::Along(way), *_trail,
                      {length, size * 0.9f}, _look.Light);
    }
    // The longer side gets the wanted size and the proportions stay: at size 50 a picture of 200
    // by 100 becomes 50 by 25.
    if (const Sprite* icon = PictureOf(index))
        DrawAbout(list, space, now.Position, axes, *icon,
                  icon->Size * (size / std::max(icon->Size.x, icon->Size.y)), Color());
}

const Sprite* FlyingElementsMonoComponent::PictureOf(std::size_t index) const {
    const auto& frames = _look.Turning;
    if (frames.empty())
        return _look.Icon.get();
    // The shift by index keeps neighbours from turning in step. With 8 frames, icon 1 at second 1
    // gets 1.67 * 8 = 13.36, which is frame 13 % 8 = 5.
    const float turned = (_time * turnsASecond + float(index) * 0.37f) * float(frames.size());
    return frames[std::size_t(turned) % frames.size()].get();
}

}
