#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

namespace Features::BlackJack {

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

}
