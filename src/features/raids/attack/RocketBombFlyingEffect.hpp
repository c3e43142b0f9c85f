#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/particles/ParticleSystem.hpp"

namespace Features::Raids {

// A bomb that leaves smoke behind: thin while it is far, thick when it comes near.
class RocketBombFlyingEffect final : public engine::Component {
public:
    const engine::Ref<engine::SpriteRenderer>& BombRenderer() const { return _bombRenderer; }
    const engine::Ref<engine::Transform>& BombMoveRoot() const { return _bombMoveRoot; }

    void PlayFarParticle() { _farSmoke->Play(); }
    void TurnFarParticleToNear() {
        _farSmoke->Stop();
        _nearSmoke->Play();
    }
    void StopFlyParticle() { _nearSmoke->Stop(); }

private:
    engine::Ref<engine::SpriteRenderer> _bombRenderer;
    engine::Ref<engine::Transform> _bombMoveRoot;
    engine::Ref<engine::ParticleSystem> _farSmoke, _nearSmoke;

    BOOST_DESCRIBE_CLASS(RocketBombFlyingEffect, (), (), (),
                         (_bombRenderer, _bombMoveRoot, _farSmoke, _nearSmoke))
};

}
