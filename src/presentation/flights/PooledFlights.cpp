/*
 * Flies pooled objects along a bowed way while they grow and shrink. Fly takes an object, lists it
 * in _flying, and gives it back when both motions end or are cancelled. ReleaseAll does this for
 * all flights at once, and the shared _flights token tells each Fly that it was so.
 */
#include "presentation/flights/PooledFlights.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/tasks/Together.hpp"

namespace Presentation {

using namespace engine;

namespace {

constexpr int madeInAdvance = 4;

// A quadratic curve with its middle point pushed aside by a fifth of the way. From (0, 0) to (10,
// 0) that point is (5, -2), and the curve passes (5, -1) halfway.
Vector3 BowedWay(const Vector3& from, const Vector3& to, float share) {
    constexpr float bow = 0.2f;
    const Vector3 way = to - from;
    const Vector3 middle = from + way * 0.5f + Vector3(way.y, -way.x) * bow;
    return Mix(Mix(from, middle, share), Mix(middle, to, share), share);
}

}

PooledFlights::PooledFlights(TemplateHandle flying, SceneObject& root, SpriteHandle sprite)
    : _sprite(std::move(sprite)),
      _pool(std::move(flying), madeInAdvance) {
    _pool.InitRoot(root);
    _pool.WarmUp();
}

PooledFlights::~PooledFlights() { _pool.DestroyAll(); }

Task<> PooledFlights::Fly(Vector3 from, Vector3 to, GrowingFlight flight, CancellationToken token) {
    // Taken before the wait, because ReleaseAll puts another source in place.
    const CancellationToken all = _flights.Token();
    const auto ending = CancellationSource::Linked({token, all});
    FlyingPoolableEffect& item = _pool.Get();
    const Ref<FlyingPoolableEffect> flying = _flying.emplace_back(item);
    if (_sprite)
        item.GetInChildren<SpriteRenderer>()->SetSprite(_sprite);
    Transform& transform = item.GetTransform();
    transform.SetPosition(from);
    transform.SetLocalScale(Vector3::All(flight.FirstScale));

    Sequence scaling;
    scaling.Append(ScaleTo(transform, flight.TopScale, flight.TimeToTop).SetEase(Ease::OutSine))
        .Append(ScaleTo(transform, flight.LastScale, flight.TimeFromTop).SetEase(Ease::Linear));
    Motion<Vector3> move = MoveTo(transform, to, flight.Time);
    move.SetWay(BowedWay).SetEase(Ease::InCubic);
    const bool wasCancelled =
        co_await WasCancelled(WhenAll(scaling.Wait(ending.Token()), move.Wait(ending.Token())));
    // After ReleaseAll the object is back in the pool already and may belong to a new flight, so
    // it must not be released again.
    if (!all.IsCancelled() && flying)
        Release(*flying);
    // Thrown on only after the object has gone back.
    if (wasCancelled)
        throw Cancelled();
}

void PooledFlights::Release(FlyingPoolableEffect& item) {
    std::erase(_flying, Ref<FlyingPoolableEffect>(item));
    _pool.Release(item);
}

void PooledFlights::ReleaseAll() {
    // The new source is in place before the old one is cancelled, so a flight begun from then on
    // isn't ended with the others.
    std::exchange(_flights, {}).Cancel();
    _flying.clear();
    _pool.ReleaseAllElements();
}

}
