#include "presentation/flights/EventElementsMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

namespace Presentation {

using namespace engine;

namespace {

constexpr double secondsWithoutStream = 0.23;
constexpr double secondsAfterLanding = 1.5;
// No flight lasts so long: one whose particles never arrive lets its caller go on.
constexpr double longestFlight = 6;

}

Task<> EventElementsMonoComponent::Play(Ref<Transform> from, Ref<Transform> to, SpriteHandle icon,
                                        int rewardParticlesCount, std::function<void()> pumpAction) {
    Show(icon);
    GetTransform().SetPosition(from->Position());
    _attractor->GetTransform().SetPosition({to->Position().x, to->Position().y, from->Position().z});
    _landings = _attractor->Attracted.Subscribe([this, pumpAction = std::move(pumpAction)] {
        _hasLanded = true;
        if (pumpAction)
            pumpAction();
    });
    PlayIconAnimation();
    PlayPanelFlight(rewardParticlesCount - 1);
    const double latest = Holder().GetWorld().Loop().Time() + longestFlight;
    co_await WasCancelled(Until(
        [this, latest] { return _hasLanded || Holder().GetWorld().Loop().Time() > latest; }, DestroyToken()));
    if (Ref(*this))
        DisposeLater();
}

void EventElementsMonoComponent::Show(const SpriteHandle& icon) {
    for (const auto& particles : {_uiBaseParticle, _uiFinalParticle, _uiBackShineParticle})
        particles->Settings().Sprites = {icon};
    _iconImage->SetSprite(icon);
    _iconImage->GetRect().SetSizeDelta(icon->Size);
    _uiBackShineParticle->Play();
}

void EventElementsMonoComponent::PlayIconAnimation() {
    Sequence()
        .Append(ScaleTo(*_resourceIconPunchRoot, 1.17f, 0.07).SetEase(Ease::OutSine))
        .Append(ScaleTo(*_resourceIconPunchRoot, 1, 0.15).SetEase(Ease::InOutSine))
        .SetId("EventElementsMonoComponent_0")
        .LinkTo(Holder());
    ScaleTo(*_resourceIconScaleRoot, _resourceIconScaleRoot->LocalScale() * 0.9f, 1)
        .SetEase(Ease::OutSine)
        .SetId("EventElementsMonoComponent_1")
        .OnUpdate(
            [this] { _uiFinalParticle->GetTransform().SetLocalScale(_resourceIconScaleRoot->LocalScale()); });
    MoveAnchoredYTo(GetRect(), -50, 0.8)
        .SetRelative()
        .SetEase(Ease::OutSine)
        .SetId("EventElementsMonoComponent_2");
}

Task<> EventElementsMonoComponent::PlayPanelFlight(int streamCount) {
    double lead = secondsWithoutStream;
    if (streamCount > 0) {
        ParticleSettings& stream = _uiBaseParticle->Settings();
        ParticleBurst& burst = stream.Bursts.at(0);
        burst.Cycles = streamCount;
        lead = burst.Interval * float(streamCount) / stream.SimulationSpeed;
        _uiBaseParticle->Play();
    }
    ParticleSettings& last = _uiFinalParticle->Settings();
    last.StartDelay = float(lead) * last.SimulationSpeed;
    _uiFinalParticle->Play();
    co_await Pause(lead, DestroyToken());
    _iconImage->Holder().SetActive(false);
    Tweens::KillOf(*_resourceIconScaleRoot);
}

Task<> EventElementsMonoComponent::DisposeLater() {
    co_await Pause(secondsAfterLanding, DestroyToken());
    _landings.End();
    Holder().Destroy();
}

}
