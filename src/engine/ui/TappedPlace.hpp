#pragma once

#include "engine/scene/SceneObject.hpp"

#include <vector>

namespace engine {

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
    void TapAgain(Vector2 where, double now);
    // Whether who taps there again can have read it; what is final takes longer.
    bool WasRead(SceneObject* thing, bool isFinal, double now) const;

private:
    struct Arrival {
        Ref<SceneObject> Thing;
        double At;
    };

    Vector2 _where;
    double _tappedAt = -1000;
    std::vector<Arrival> _arrivals;
};

}
