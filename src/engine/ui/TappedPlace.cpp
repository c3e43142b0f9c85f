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

double TappedPlace::ArrivalOf(const SceneObject* thing, double otherwise) const {
    const auto arrival =
        std::ranges::find_if(_arrivals, [thing](const Arrival& each) { return each.Thing.Get() == thing; });
    return thing && arrival != _arrivals.end() ? arrival->At : otherwise;
}

bool TappedPlace::WasRead(const Button& button, double now) const {
    const bool tapsOn = now - _tappedAt < 0.6; // he is to look up first
    const double secondsToRead = !button.MustBeRead() ? 0.5 : tapsOn ? 2 : 1;
    const double asNeighbour = std::max(button.AppearedAt(), ArrivalOf(_top, _changedAt));
    return now - ArrivalOf(&button.Holder(), asNeighbour) >= secondsToRead;
}

}
