#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/scene/ObjectPool.hpp"
#include "presentation/flights/FlyingPoolableEffect.hpp"

namespace Presentation {

// A flight that first grows towards the player and then shrinks into its target. Times are seconds.
struct GrowingFlight {
    double Time = 0.8;
    float FirstScale = 0.4f;
    float TopScale = 1.4f;
    float LastScale = 0.6f;
    double TimeToTop = 0.3;
    double TimeFromTop = 0.5;
};

// Objects of one kind in flight. Each goes back to its pool, also when its flight is cancelled.
class PooledFlights final : public engine::Object {
public:
    PooledFlights(engine::TemplateHandle flying, engine::SceneObject& root, engine::SpriteHandle sprite = {});
    ~PooledFlights() override;

    engine::Task<> Fly(engine::Vector3 from, engine::Vector3 to, GrowingFlight flight,
                       engine::CancellationToken token);
    bool IsPlaying() const { return !_flying.empty(); }
    // Ends all flights on the spot.
    void ReleaseAll();

private:
    void Release(FlyingPoolableEffect& item);

    engine::SpriteHandle _sprite; // shown in place of the template's own
    Foundation::ObjectPool<FlyingPoolableEffect> _pool;
    std::vector<engine::Ref<FlyingPoolableEffect>> _flying;
    engine::CancellationSource _flights;
};

}
