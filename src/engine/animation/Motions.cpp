/*
 * Builds the ready-made motions of transforms and rects, and a running count, as tweens. Most hand
 * ChangeOf a getter, a setter and an end; jumps and paths then replace the way between begin and
 * end. Punches and shakes go through SwingAbout, where the end is a strength and the value comes
 * back to its beginning. Each motion writes its whole value at every step, so two on the same
 * value do not add up: the one that writes last wins.
 */
#include "engine/animation/Motions.hpp"

#include "engine/random/Random.hpp"

#include <numbers>

namespace engine {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

Vector3 GetLocalPosition(const Transform& transform) { return transform.LocalPosition(); }
void SetLocalPosition(Transform& transform, const Vector3& value) { transform.SetLocalPosition(value); }
Vector3 GetScale(const Transform& transform) { return transform.LocalScale(); }
void SetScale(Transform& transform, const Vector3& value) { transform.SetLocalScale(value); }
// From -180 to 180, so that a slight lean to either side is also left on the short way.
Vector3 GetAngles(const Transform& transform) {
    // 350 becomes -10, and 180 stays 180.
    const auto nearest = [](float angle) { return std::remainder(angle, 360.f); };
    const Vector3 angles = transform.LocalAngles();
    return {nearest(angles.x), nearest(angles.y), nearest(angles.z)};
}
void SetAngles(Transform& transform, const Vector3& value) { transform.SetLocalAngles(value); }
Vector3 GetPosition(const Transform& transform) { return transform.Position(); }
void SetPosition(Transform& transform, const Vector3& value) { transform.SetPosition(value); }

// A way that returns to its beginning: the end is only a direction.
template <class Swing>
Tween SwingAbout(Transform& transform, Vector3 (*get)(const Transform&),
                 void (*set)(Transform&, const Vector3&), Vector3 strength, double seconds, Swing swing) {
    // The strength takes the place of the end, and the way below adds the swing to the beginning.
    // A swing therefore has to give zero at a share of 1, or the object would stay displaced.
    Motion<Vector3> motion = ChangeOf<Vector3, Transform>(transform, get, set, strength, seconds);
    motion.SetWay(
        [swing](const Vector3& begin, const Vector3& end, float share) { return begin + swing(end, share); });
    // The swing shapes its own course; another ease would bunch its waves together.
    motion.SetEase(Ease::Linear);
    return motion;
}

// The vibrato counts half waves, at least 2 so that it swings to both sides. The elasticity scales
// only the side against the punch; with 0 there is no rebound. With a vibrato of 2, a share of
// 0.25 gives 0.5625 of the punch and 0.75 gives -0.0625 times the elasticity.
auto Punch(int vibrato, float elasticity) {
    return [=](const Vector3& punch, float share) {
        const float wave = std::sin(share * float(std::max(vibrato, 2)) * pi);
        const float height = wave * (1 - share) * (1 - share);
        return punch * (height < 0 ? height * elasticity : height);
    };
}

// Places to tremble between: each lies on the other side of the last one, so that the whole stays balanced.
auto Shake(double seconds, int vibrato, bool fadesOut) {
    // One generator for all shakes, so its numbers run on from one shake to the next.
    static Random random(1);
    // Half a second at a vibrato of 10 makes 5 steps and so 6 places. The first and last are left
    // unfilled, so that the tremble sets out from rest and returns to it even when it does not
    // fade. At least 2 steps are needed to have a place between.
    const int count = std::max(2, int(std::lround(seconds * vibrato)));
    std::vector<Vector3> places(std::size_t(count) + 1);
    float angle = random.Real(0, 360);
    for (int index = 1; index < count; ++index) {
        // Half a turn, give or take a quarter: the next direction is at least 90 degrees from the
        // last.
        angle += 180 + random.Real(-90, 90);
        const float radians = angle * DegreesToRadians;
        places[std::size_t(index)] = {std::cos(radians), std::sin(radians), std::sin(radians * 2)};
    }
    return [=](const Vector3& strength, float share) {
        const float place = share * float(count);
        // At a share of 1 the place equals the count, and index + 1 would lie past the end. Held
        // at the last step, the part becomes 1 and the last place is reached.
        const auto index = std::min(std::size_t(place), std::size_t(count) - 1);
        const float part = Eased(Ease::InOutSine, place - float(index));
        return Scaled(Mix(places[index], places[index + 1], part), strength) * (fadesOut ? 1 - share : 1);
    };
}

class Count final : public TweenState {
public:
    std::int64_t From = 0, To = 0;
    std::function<void(std::int64_t)> Show;

private:
    void Apply(double localTime, bool) override {
        const double way = double(To - From);
        // The end is shown exactly, not by a share that rounding may leave just short. Before that
        // the fraction is cut towards the beginning: at a share of 0.55, 0 to 10 shows 5, and 10
        // to 0 also shows 5.
        Show(localTime >= Duration ? To : From + std::int64_t(way * double(EasedShare(localTime))));
    }
};

}

// Nothing here ties the count to an object, so what show captures has to live as long as the tween
// runs. A number may be shown several times in a row.
Tween CountTo(std::int64_t from, std::int64_t to, double seconds, std::function<void(std::int64_t)> show) {
    const auto count = std::make_shared<Count>();
    count->From = from;
    count->To = to;
    count->Duration = seconds;
    count->Show = std::move(show);
    return Tweens::Start(count);
}

// In world space, while MoveLocalTo counts from the parent.
Motion<Vector3> MoveTo(Transform& transform, Vector3 position, double seconds) {
    return ChangeOf<Vector3, Transform>(transform, GetPosition, SetPosition, position, seconds);
}

Motion<Vector3> MoveLocalTo(Transform& transform, Vector3 position, double seconds) {
    return ChangeOf<Vector3, Transform>(transform, GetLocalPosition, SetLocalPosition, position, seconds);
}

// The other two axes are read anew at each step, so that motions of x and y can run side by side
// on one transform. MoveLocalTo writes all three and would override them.
Motion<float> MoveLocalXTo(Transform& transform, float x, double seconds) {
    return ChangeOf<float, Transform>(
        transform, [](const Transform& each) { return each.LocalPosition().x; },
        [](Transform& each, const float& value) {
            each.SetLocalPosition({value, each.LocalPosition().y, each.LocalPosition().z});
        },
        x, seconds);
}

Motion<float> MoveLocalYTo(Transform& transform, float y, double seconds) {
    return ChangeOf<float, Transform>(
        transform, [](const Transform& each) { return each.LocalPosition().y; },
        [](Transform& each, const float& value) {
            each.SetLocalPosition({each.LocalPosition().x, value, each.LocalPosition().z});
        },
        y, seconds);
}

Motion<Vector2> MoveAnchoredTo(RectTransform& rect, Vector2 position, double seconds) {
    return ChangeOf<Vector2, RectTransform>(
        rect, [](const RectTransform& each) { return each.AnchoredPosition(); },
        [](RectTransform& each, const Vector2& value) { each.SetAnchoredPosition(value); }, position,
        seconds);
}

// Keeps the current y, so it can run together with MoveAnchoredYTo but not with MoveAnchoredTo.
Motion<float> MoveAnchoredXTo(RectTransform& rect, float x, double seconds) {
    return ChangeOf<float, RectTransform>(
        rect, [](const RectTransform& each) { return each.AnchoredPosition().x; },
        [](RectTransform& each, const float& value) {
            each.SetAnchoredPosition({value, each.AnchoredPosition().y});
        },
        x, seconds);
}

Motion<float> MoveAnchoredYTo(RectTransform& rect, float y, double seconds) {
    return ChangeOf<float, RectTransform>(
        rect, [](const RectTransform& each) { return each.AnchoredPosition().y; },
        [](RectTransform& each, const float& value) {
            each.SetAnchoredPosition({each.AnchoredPosition().x, value});
        },
        y, seconds);
}

Motion<Vector2> ResizeTo(RectTransform& rect, Vector2 sizeDelta, double seconds) {
    return ChangeOf<Vector2, RectTransform>(
        rect, [](const RectTransform& each) { return each.SizeDelta(); },
        [](RectTransform& each, const Vector2& value) { each.SetSizeDelta(value); }, sizeDelta, seconds);
}

Motion<Vector3> ScaleTo(Transform& transform, Vector3 scale, double seconds) {
    return ChangeOf<Vector3, Transform>(transform, GetScale, SetScale, scale, seconds);
}

// The beginning is read between -180 and 180, but the end is taken as given. From 350 degrees,
// which count as -10, an end of 0 is 10 degrees away and an end of 360 is 370.
Motion<Vector3> RotateLocalTo(Transform& transform, Vector3 degrees, double seconds) {
    return ChangeOf<Vector3, Transform>(transform, GetAngles, SetAngles, degrees, seconds);
}

Motion<Vector3> JumpTo(Transform& transform, Vector3 position, float power, int jumps, double seconds) {
    Motion<Vector3> motion = MoveTo(transform, position, seconds);
    const Transform* parent = transform.Parent();
    // The motion runs in world space, so the parent's up is turned into it. This happens once, at
    // the call: a parent that turns later does not change the direction of the jumps.
    const Vector3 height = parent ? parent->ToWorld().Direction({0, power, 0}) : Vector3{0, power, 0};
    motion.SetWay([=](const Vector3& begin, const Vector3& end, float share) {
        const float place = share * float(std::max(jumps, 1));
        // Each jump is a parabola that reaches the full power halfway: with 2 jumps, a share of
        // 0.25 gives an arc of 0.5 and a factor of 1. An ease that overshoots the end starts no
        // further jump.
        const float arc = share >= 1 ? 0 : place - std::floor(place);
        return Mix(begin, end, share) + height * (4 * arc * (1 - arc));
    });
    return motion;
}

Motion<Vector3> MoveAlong(Transform& transform, std::vector<Vector3> points, double seconds) {
    // Taken before the points are moved into the way. Without points the object stays where it is.
    const Vector3 last = points.empty() ? transform.Position() : points.back();
    Motion<Vector3> motion = MoveTo(transform, last, seconds);
    motion.SetWay([points = std::move(points)](const Vector3& begin, const Vector3& end, float share) {
        if (points.empty())
            return end;
        // Index 0 is the beginning and 1 the first point. Indices beyond either end repeat the
        // outermost place, so that the first and last sections also have four places to work with.
        const auto point = [&](std::ptrdiff_t index) {
            return index <= 0 ? begin : points[std::min(std::size_t(index), points.size()) - 1];
        };
        // Each section gets the same share of the time, however long it is. With 3 points, a share
        // of 0.5 gives a place of 1.5: halfway between the first and the second point.
        const float place = share * float(points.size());
        const auto index = std::min(std::ptrdiff_t(place), std::ptrdiff_t(points.size()) - 1);
        const float t = place - float(index);
        // A Catmull-Rom curve from b to c, with a and d only bending it. At t = 0 it gives b and
        // at t = 1 it gives c, so the object passes through every point.
        const Vector3 a = point(index - 1), b = point(index), c = point(index + 1), d = point(index + 2);
        return (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) +
                (b * 3 - a - c * 3 + d) * (t * t * t)) *
               0.5f;
    });
    return motion;
}

Tween PunchPosition(Transform& transform, Vector3 punch, double seconds, int vibrato, float elasticity) {
    return SwingAbout(transform, GetLocalPosition, SetLocalPosition, punch, seconds,
                      Punch(vibrato, elasticity));
}

// The punch is added to the scale, not multiplied with it: at a scale of 1, a punch of 0.2 with a
// vibrato of 2 gives 1.1125 after a quarter of the time.
Tween PunchScale(Transform& transform, Vector3 punch, double seconds, int vibrato, float elasticity) {
    return SwingAbout(transform, GetScale, SetScale, punch, seconds, Punch(vibrato, elasticity));
}

Tween PunchRotation(Transform& transform, Vector3 punch, double seconds, int vibrato, float elasticity) {
    return SwingAbout(transform, GetAngles, SetAngles, punch, seconds, Punch(vibrato, elasticity));
}

// The seconds serve twice, as the duration and for the number of places, so a longer shake
// trembles at the same rate. Each axis has its own strength; 0 keeps it still.
Tween ShakePosition(Transform& transform, double seconds, Vector3 strength, int vibrato, bool fadesOut) {
    return SwingAbout(transform, GetLocalPosition, SetLocalPosition, strength, seconds,
                      Shake(seconds, vibrato, fadesOut));
}

// The strength is in degrees for each axis, added to the angles at the beginning.
Tween ShakeRotation(Transform& transform, double seconds, Vector3 strength, int vibrato, bool fadesOut) {
    return SwingAbout(transform, GetAngles, SetAngles, strength, seconds, Shake(seconds, vibrato, fadesOut));
}

}
