#pragma once

#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

namespace Features::BlackJack {

// The Event Bar, which jumps as a whole with every icon.
class ResourceViewForEventBarMonoComponent final : public ResourceViewForEffectsMonoComponent {
public:
    ResourceViewForEventBarMonoComponent() : ResourceViewForEffectsMonoComponent(1) {}

private:
    void PlayPumpIconEffect() override;

    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    BOOST_DESCRIBE_CLASS(ResourceViewForEventBarMonoComponent, (ResourceViewForEffectsMonoComponent), (), (),
                         ())
};

}
