#include "presentation/effects/EffectPlayer.hpp"

#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

void EffectPlayer::OnCreated() {
    for (ParticleSystem* particles : Holder().GetAllInChildren<ParticleSystem>())
        _particleSystems.push_back(
            {particles, particles->Settings().IsLooping, particles->Settings().MaximumCount});
    _scale = GetTransform().LocalScale();
}

void EffectPlayer::OnTake() {
    GetTransform().SetLocalScale(_scale);
    GetTransform().SetLocalAngles({});
    for (const System& system : _particleSystems) {
        system.Particles->Settings().IsLooping = system.IsLooping;
        system.Particles->Settings().MaximumCount = system.MaximumCount;
    }
}

void EffectPlayer::OnDestroyed() {
    if (_isAwaited && Ref(*this)) // not at the end of the whole game
        Log::Gameplay::Warn("Interrupted cancel of effect {} on {}", Holder().Name(),
                            Holder().Parent()->Name());
}

void EffectPlayer::Begin() {
    ++_plays;
    for (const System& system : _particleSystems)
        system.Particles->Play();
}

Task<> EffectPlayer::PlayAsync(CancellationToken token) {
    if (Pace::Current().IsInstant()) {
        Finish();
        co_return;
    }
    Begin();
    _isAwaited = true;
    const int play = _plays;
    const auto ending = CancellationSource::Linked({token, DestroyToken()});
    co_await WasCancelled(Until([this, play] { return play != _plays || !IsPlaying(); }, ending.Token()));
    if (play != _plays || !Ref(*this) || !Ref(*Holder().Parent())) // it may have been destroyed meanwhile
        co_return;
    if (token.IsCancelled())
        Log::Gameplay::Debug("Correct ending of effect {} on {}", Holder().Name(), Holder().Parent()->Name());
    Finish();
}

bool EffectPlayer::IsPlaying() const {
    return std::ranges::any_of(_particleSystems, [](const System& system) {
        return system.Particles && system.Particles->IsPlaying();
    });
}

void EffectPlayer::Finish() {
    EffectFinished.Raise(*this);
    Release();
}

void EffectPlayer::StopPlay() {
    for (const System& system : _particleSystems)
        if (system.Particles)
            system.Particles->Stop();
}

void EffectPlayer::Release() {
    ++_plays;
    _isAwaited = false;
    StopPlay();
    _pool->Release(*this);
}

}
