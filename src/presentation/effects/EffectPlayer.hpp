#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "foundation/scene/IObjectPool.hpp"
#include "foundation/scene/IPoolable.hpp"

namespace Presentation {

// Stands at the root of an effect: plays all particles on its object and below, tells when the last has died,
// and goes back to its pool then. Whoever took the effect places it first.
class EffectPlayer final : public engine::Component, public Foundation::IPoolable<EffectPlayer> {
public:
    // Not raised for an effect that was released before its end.
    engine::Event<EffectPlayer&> EffectFinished;

    void Play() { PlayAsync({}); }
    // Cancelling the token ends the effect early; the task ends without an error then.
    engine::Task<> PlayAsync(engine::CancellationToken token);
    // Its user releases it.
    void PlayWithoutRelease() { Begin(); }
    void Release() override;
    // No more new particles; those that fly die as usual.
    void StopPlay();

    void OnCreated() override;
    void SetPool(Foundation::IObjectPool<EffectPlayer>& pool) override { _pool = &pool; }
    // Whatever its last user changed is as it was made.
    void OnTake() override;
    void OnDestroyed() override;

private:
    // As it was made, since users change the particles of a pooled effect.
    struct System {
        engine::Ref<engine::ParticleSystem> Particles;
        bool IsLooping;
        int MaximumCount;
    };

    void Begin();
    void Finish();
    bool IsPlaying() const;

    std::vector<System> _particleSystems;
    engine::Vector3 _scale = engine::Vector3::One();
    Foundation::IObjectPool<EffectPlayer>* _pool = nullptr;
    bool _isAwaited = false;
    int _plays = 0; // tells a wait whether the effect is still playing for it

    BOOST_DESCRIBE_CLASS(EffectPlayer, (), (), (), ())
};

}
