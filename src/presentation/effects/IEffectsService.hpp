#pragma once

#include "engine/templates/Templates.hpp"
#include "presentation/effects/EffectName.hpp"
#include "presentation/effects/EffectPlayer.hpp"

namespace Presentation {

// Hands out particle effects by name: take one, place it and play it.
class IEffectsService {
public:
    virtual ~IEffectsService() = default;
    // None for a name without a template.
    virtual engine::Ref<EffectPlayer> GetEffect(EffectName effectName) = 0;
    // Confetti from the lower edge, thrown once or in several waves. Ends with it.
    virtual engine::Task<> PlayConfettiOnBordersOfScreen(engine::CancellationToken token, bool isOnce) = 0;
    // Takes the place of the effect that had this name, for as long as the returned value lives.
    virtual engine::Subscription AddEffect(engine::TemplateHandle effectPlayer, EffectName effectName) = 0;
    virtual void RemoveEffect(EffectName effectName) = 0;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
};

}
