#pragma once

#include "engine/scene/SceneObject.hpp"

#include <vector>

namespace engine {

class Button;

// Where the finger has tapped last. Many people tap on and on at one place without a look at it, so it knows
// what has come to lie there since the first tap, and when.
class TappedPlace {
public:
    TappedPlace() = default;
    TappedPlace(Vector2 place, SceneObject* thing, double now);

    Vector2 Where() const { return _where; }
    // As long as the next tap may come without a look.
    bool IsWatched(double now) const { return now - _tappedAt < 3; }
    void See(SceneObject* thing, double now);
    void TapAgain(Vector2 where, SceneObject* thing, double now);
    // Whether who taps there again can have read it. One that lies only beside the place, where he may have
    // missed it, counts from when it appeared, or from when what lies there came, which may have uncovered it.
    bool WasRead(const Button& button, double now) const;

private:
    struct Arrival {
        Ref<SceneObject> Thing;
        double At;
    };
    double ArrivalOf(const SceneObject* thing, double otherwise) const;

    Vector2 _where;
    double _tappedAt = -1000;
    const SceneObject* _top = nullptr; // only to compare it: it may have gone
    double _changedAt = -1000;
    std::vector<Arrival> _arrivals;
};

}
