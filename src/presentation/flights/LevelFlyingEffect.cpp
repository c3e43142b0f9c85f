/*
 * Flies a pooled crown to the counter, then plays a sound and pumps the counter's icon. A
 * cancelled flight throws, so neither of these follows it.
 */
#include "presentation/flights/LevelFlyingEffect.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"

namespace Presentation {

using namespace engine;

namespace {

constexpr float flightDepth = -10; // before everything else

}

Task<> LevelFlyingEffect::Play(Vector3 startPosition, CancellationToken token) {
    if (!_counter)
        co_return;
    const Vector3 target = _counter->FlyEffectRoot().Position();
    co_await _crowns->Fly({startPosition.x, startPosition.y, flightDepth}, {target.x, target.y, flightDepth},
                          {}, token);
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaMoveCrown,
                              SoundType::Sound);
    // The counter may have gone while the crown flew, so it is tested again.
    if (_counter)
        co_await PumpIcon(token);
}

Task<> LevelFlyingEffect::PumpIcon(CancellationToken token) {
    const Ref<Transform> icon = _counter->Icon();
    Sequence pump;
    pump.Append(ScaleTo(*icon, 1.15f, 0.12).SetEase(Ease::OutQuad))
        .Append(ScaleTo(*icon, 1, 0.16).SetEase(Ease::OutBack));
    // A cancel can stop the pump halfway; the icon, if still there, gets its full size back.
    if (co_await WasCancelled(pump.Wait(token)) && icon)
        icon->SetLocalScale(Vector3::One());
}

}
