#pragma once

#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "presentation/effects/EffectsConfig.hpp"

namespace Presentation {

// Adds the effects of a game mode or an event for as long as it lives.
class IDynamicEffectsService {
public:
    virtual ~IDynamicEffectsService() = default;
    virtual engine::Task<> Initialize(Features::GlobalEvents::ContentType contentType,
                                      DynamicEffectsConfig config, engine::CancellationToken token) = 0;
    virtual void Cleanup(Features::GlobalEvents::ContentType contentType) = 0;
};

}
