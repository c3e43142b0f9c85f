#pragma once

#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

namespace Features::BlackJack {

// The button of an event whose points are won at the table.
class ResourceViewForEventPointsEffectMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEventPointsEffectMonoComponent() : ResourceViewForEffectsMonoComponent(3) {}

private:
    void PlayPumpIconEffect() override;

    BOOST_DESCRIBE_CLASS(ResourceViewForEventPointsEffectMonoComponent, (ResourceViewForEffectsMonoComponent),
                         (), (), ())
};

}
