#pragma once

#include "engine/animation/Tween.hpp"

#include <cmath>

namespace engine {

// A tween of one value, from what it is when the tween starts to its end.
template <class Value>
class ValueTween final : public TweenState {
public:
    std::function<Value()> Get;
    std::function<void(const Value&)> Set;
    Value End{};
    std::optional<Value> From;
    bool IsRelative = false;
    double Speed = 0; // units a second; the duration follows from the way
    // Puts the value at a share of the way; a straight line when there is none.
    std::function<Value(const Value& begin, const Value& end, float share)> Way;

private:
    void Begin() override {
        _begin = From ? *From : Get();
        if (IsRelative)
            End = _begin + End;
        if (Speed > 0)
            Duration = Distance(End - _begin) / Speed;
    }
    void Apply(double localTime, bool) override {
        const float share = EasedShare(localTime);
        Set(Way ? Way(_begin, End, share) : _begin + (End - _begin) * share);
    }
    static double Distance(const Value& way) {
        if constexpr (std::floating_point<Value>)
            return std::abs(way);
        else
            return way.Length();
    }

    Value _begin{};
};

// A Tween whose value is known, for the calls that need it.
template <class Value>
class Motion : public Tween {
public:
    explicit Motion(std::shared_ptr<ValueTween<Value>> state)
        : Tween(Tweens::Start(state)),
          _value(std::move(state)) {}
    // Sets the value at once, also when a delay comes first.
    Motion& SetFrom(const Value& value) {
        _value->From = value;
        _value->Set(value);
        return *this;
    }
    // The end is counted from where the value is at the start.
    Motion& SetRelative() {
        _value->IsRelative = true;
        return *this;
    }
    // Takes the duration for a speed in units a second.
    Motion& SetSpeedBased() {
        _value->Speed = _value->Duration;
        return *this;
    }
    Motion& SetWay(std::function<Value(const Value&, const Value&, float)> way) {
        _value->Way = std::move(way);
        return *this;
    }

private:
    std::shared_ptr<ValueTween<Value>> _value;
};

// The general form: any value that can be read and set.
template <class Value>
Motion<Value> Change(std::function<Value()> get, std::function<void(const Value&)> set, Value end,
                     double seconds) {
    auto state = std::make_shared<ValueTween<Value>>();
    state->Get = std::move(get);
    state->Set = std::move(set);
    state->End = end;
    state->Duration = seconds;
    return Motion<Value>(std::move(state));
}

// The same for a part of a component: it ends with the component, and KillOf finds it.
template <class Value, class Part>
Motion<Value> ChangeOf(Part& part, Value (*get)(const Part&), void (*set)(Part&, const Value&), Value end,
                       double seconds) {
    auto motion = Change<Value>([&part, get] { return get(part); },
                                [&part, set](const Value& value) { set(part, value); }, end, seconds);
    motion.State()->Target = &part;
    motion.LinkTo(part);
    return motion;
}

Motion<Vector3> MoveTo(Transform& transform, Vector3 worldPosition, double seconds);
Motion<Vector3> MoveLocalTo(Transform& transform, Vector3 position, double seconds);
Motion<float> MoveLocalXTo(Transform& transform, float x, double seconds);
Motion<float> MoveLocalYTo(Transform& transform, float y, double seconds);
Motion<Vector2> MoveAnchoredTo(RectTransform& rect, Vector2 position, double seconds);
Motion<float> MoveAnchoredXTo(RectTransform& rect, float x, double seconds);
Motion<float> MoveAnchoredYTo(RectTransform& rect, float y, double seconds);
Motion<Vector2> ResizeTo(RectTransform& rect, Vector2 sizeDelta, double seconds);
Motion<Vector3> ScaleTo(Transform& transform, Vector3 scale, double seconds);
inline Motion<Vector3> ScaleTo(Transform& transform, float scale, double seconds) {
    return ScaleTo(transform, Vector3::All(scale), seconds);
}
// Shows the whole numbers on the way, and the last one exactly, however large it is.
Tween CountTo(std::int64_t from, std::int64_t to, double seconds, std::function<void(std::int64_t)> show);
// Angles in degrees; whole turns count.
Motion<Vector3> RotateLocalTo(Transform& transform, Vector3 degrees, double seconds);

// So many arcs, as high as its parent counts, to a place in the world.
Motion<Vector3> JumpTo(Transform& transform, Vector3 worldPosition, float power, int jumps, double seconds);
// Smoothly through all points, from where it is.
Motion<Vector3> MoveAlong(Transform& transform, std::vector<Vector3> worldPoints, double seconds);

// Swings about the value that it had and returns to it. The elasticity, 0 to 1, tells how far it swings back.
Tween PunchPosition(Transform& transform, Vector3 punch, double seconds, int vibrato = 10,
                    float elasticity = 1);
Tween PunchScale(Transform& transform, Vector3 punch, double seconds, int vibrato = 10, float elasticity = 1);
Tween PunchRotation(Transform& transform, Vector3 punch, double seconds, int vibrato = 10,
                    float elasticity = 1);
// Trembles in chance directions, so many times a second, and comes to rest where it began.
Tween ShakePosition(Transform& transform, double seconds, Vector3 strength, int vibrato = 10,
                    bool fadesOut = true);
Tween ShakeRotation(Transform& transform, double seconds, Vector3 strength, int vibrato = 10,
                    bool fadesOut = true);

}
