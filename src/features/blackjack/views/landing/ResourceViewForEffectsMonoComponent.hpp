#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/views/landing/PumpsCounter.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::BlackJack {

// Where flying icons land: it jumps with the first and then with every few of them.
class ResourceViewForEffectsMonoComponent : public engine::Component,
                                            public IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return *_target; }
    void Play() override {
        _pumpsCounter.Pump();
        if (_pumpsCounter.CanPump())
            PlayPumpIconEffect();
    }
    void ForcePlay() override { PlayPumpIconEffect(); }

protected:
    explicit ResourceViewForEffectsMonoComponent(int requiredPumps) : _pumpsCounter(requiredPumps) {}
    virtual void PlayPumpIconEffect() = 0;
    void PlayOnTarget(Presentation::EffectName name) const {
        const engine::Ref<Presentation::EffectPlayer> effect = _effectsService->GetEffect(name);
        if (!effect)
            return;
        effect->GetTransform().SetPosition(_target->GetTransform().Position());
        effect->Play();
    }

private:
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Ref<engine::SceneObject> _target;
    PumpsCounter _pumpsCounter;
    BOOST_DESCRIBE_CLASS(ResourceViewForEffectsMonoComponent, (), (), (), (_target))
};

}
