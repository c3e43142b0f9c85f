#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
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

private:
    engine::Ref<engine::SceneObject> _target;
    PumpsCounter _pumpsCounter;
    BOOST_DESCRIBE_CLASS(ResourceViewForEffectsMonoComponent, (), (), (), (_target))
};

class ResourceViewForEnergyEffectMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEnergyEffectMonoComponent() : ResourceViewForEffectsMonoComponent(3) {}

private:
    void PlayPumpIconEffect() override;

    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(ResourceViewForEnergyEffectMonoComponent, (ResourceViewForEffectsMonoComponent), (),
                         (), ())
};

// The purse.
class ResourceViewForMoneyEffectMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForMoneyEffectMonoComponent() : ResourceViewForEffectsMonoComponent(3) {}

private:
    void PlayPumpIconEffect() override { _particles->Play(); }

    engine::Ref<engine::ParticleSystem> _particles;
    BOOST_DESCRIBE_CLASS(ResourceViewForMoneyEffectMonoComponent, (ResourceViewForEffectsMonoComponent), (),
                         (), (_particles))
};

// The button of an event whose points are won at the table.
class ResourceViewForEventPointsEffectMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEventPointsEffectMonoComponent() : ResourceViewForEffectsMonoComponent(3) {}

private:
    void PlayPumpIconEffect() override;

    BOOST_DESCRIBE_CLASS(ResourceViewForEventPointsEffectMonoComponent, (ResourceViewForEffectsMonoComponent),
                         (), (), ())
};

// The Event Bar, which jumps as a whole with every icon.
class ResourceViewForEventBarMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEventBarMonoComponent() : ResourceViewForEffectsMonoComponent(1) {}

private:
    void PlayPumpIconEffect() override;

    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    BOOST_DESCRIBE_CLASS(ResourceViewForEventBarMonoComponent, (ResourceViewForEffectsMonoComponent), (), (),
                         ())
};

}
