#pragma once

#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

namespace Features::BlackJack {

class ResourceViewForEnergyEffectMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEnergyEffectMonoComponent() : ResourceViewForEffectsMonoComponent(3) {}

private:
    void PlayPumpIconEffect() override;

    BOOST_DESCRIBE_CLASS(ResourceViewForEnergyEffectMonoComponent, (ResourceViewForEffectsMonoComponent), (),
                         (), ())
};

}
