#include "engine/ui/TappedPlace.hpp"

#include "engine/ui/Button.hpp"

#include <algorithm>
#include <limits>
#include <utility>

namespace engine {

TappedPlace::TappedPlace(Vector2 where, SceneObject* thing, double now)
    : _where(where),
      _tappedAt(now),
      _top(thing),
      _arrivals{{thing, -std::numeric_limits<double>::infinity()}} {}

void TappedPlace::See(SceneObject* thing, double now) {
    if (std::exchange(_top, thing) == thing)
        return;
    _changedAt = now;
    if (std::ranges::find(_arrivals, thing, &Arrival::Thing) == _arrivals.end())
        _arrivals.push_back({thing, now});
}

void TappedPlace::TapAgain(Vector2 where, SceneObject* thing, double now) {
    _where = where;
    _tappedAt = now;
    _top = thing;
}

bool TappedPlace::WasRead(const Button& button, double now) const {
    const bool tapsOn = now - _tappedAt < 0.6; // he is to look up first
    const double secondsToRead = !button.MustBeRead() ? 0.5 : tapsOn ? 2 : 1;
    const auto arrival = std::ranges::find(_arrivals, &button.Holder(), &Arrival::Thing);
    const double since = arrival == _arrivals.end() ? std::max(button.AppearedAt(), _changedAt) : arrival->At;
    return now - since >= secondsToRead;
}

}
