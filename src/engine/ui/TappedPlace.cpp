#include "engine/ui/TappedPlace.hpp"

#include <algorithm>
#include <limits>

namespace engine {

TappedPlace::TappedPlace(Vector2 where, SceneObject* thing, double now)
    : _where(where),
      _tappedAt(now),
      _arrivals{{thing, -std::numeric_limits<double>::infinity()}} {}

void TappedPlace::See(SceneObject* thing, double now) {
    if (std::ranges::find(_arrivals, thing, &Arrival::Thing) == _arrivals.end())
        _arrivals.push_back({thing, now});
}

void TappedPlace::TapAgain(Vector2 where, double now) {
    _where = where;
    _tappedAt = now;
}

bool TappedPlace::WasRead(SceneObject* thing, bool isFinal, double now) const {
    const bool tapsOn = now - _tappedAt < 0.9; // he is to look up first
    const double secondsToRead = !isFinal ? 0.6 : tapsOn ? 2 : 1;
    const auto arrival = std::ranges::find(_arrivals, thing, &Arrival::Thing);
    return arrival != _arrivals.end() && now - arrival->At >= secondsToRead;
}

}
