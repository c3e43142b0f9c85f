#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/animation/Curve.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/raids/attack/RocketBombFlyingEffect.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Raids {

// The airship flies over the island from right to left, without a stop, and drops its bomb on the way.
class BiomeAttackDirigibleEffect final : public engine::Component {
public:
    void OnCreated() override;
    // Ends when the bomb lands, or just before that where a shield stops it.
    engine::Task<> PlayAttackAnimation(engine::Vector3 targetPosition, bool isShield,
                                       engine::CancellationToken token);

private:
    engine::Task<> DropBomb(engine::Vector3 targetPosition, bool isShield, engine::CancellationToken token);
    engine::Task<> Fall(engine::Vector3 targetPosition, double seconds);
    // From the doors to the bomb.
    void StretchTail();
    engine::Task<> LeaveSmoke(double fallSeconds, engine::CancellationToken token);
    engine::Task<> HideBomb(double afterSeconds, engine::CancellationToken token);
    void PlaySound(Presentation::AudioClipName sound) const;

    engine::Ref<engine::Transform> _dirigibleMoveTransform;
    engine::Ref<engine::SpriteRenderer> _hull;
    engine::SpriteHandle _openHull;
    engine::Ref<RocketBombFlyingEffect> _bomb;
    engine::Ref<engine::Transform> _bombStartPoint;
    engine::Curve _bombFallCurve;
    // One unit long.
    engine::Ref<engine::Transform> _tail;
    // On what will be hit.
    engine::Ref<engine::SpriteRenderer> _shadow;
    engine::Vector3 _dropped; // from where
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Boot::ICameraService> _cameraService;
    BOOST_DESCRIBE_CLASS(BiomeAttackDirigibleEffect, (), (), (),
                         (_dirigibleMoveTransform, _hull, _openHull, _bomb, _bombStartPoint, _bombFallCurve,
                          _tail, _shadow))
};

}
