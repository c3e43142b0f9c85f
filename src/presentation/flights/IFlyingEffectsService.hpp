#pragma once

#include "presentation/flights/EventCardFlyingEffect.hpp"
#include "presentation/flights/FlyingElementsMonoComponent.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"
#include "presentation/flights/LevelFlyingEffect.hpp"

namespace Presentation {

// Lets icons fly from where something was won to the counter that receives it, whatever panels are open. The
// tasks end with the first icon that lands.
class IFlyingEffectsService {
public:
    virtual ~IFlyingEffectsService() = default;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    virtual LevelFlyingEffect& LevelEffect() = 0;
    // None while no Event Bar runs.
    virtual engine::Ref<EventCardFlyingEffect> EventCardEffect() = 0;

    // A row of icons, one after the other, on a straight way.
    virtual engine::Task<> PlayLinearFlyingElements(engine::Ref<engine::Transform> from,
                                                    engine::Ref<engine::Transform> to,
                                                    engine::SpriteHandle icon,
                                                    engine::CancellationToken token, int count) = 0;
    // A burst of icons that stream into the target; without an icon only their light flies.
    virtual engine::Task<> PlayBoilingFlyingElements(engine::Ref<engine::Transform> from,
                                                     engine::Ref<engine::Transform> to,
                                                     engine::SpriteHandle icon, std::int64_t rewardValue,
                                                     Landing landing = Landing::Pumps) = 0;
    // The same while the event buttons scroll to the one that receives the icons.
    virtual engine::Task<> PlayBoilingFlyingElementsPlinko(engine::Ref<engine::Transform> from,
                                                           engine::Ref<engine::Transform> to,
                                                           engine::SpriteHandle icon,
                                                           std::int64_t rewardValue,
                                                           engine::CancellationToken token) = 0;
    virtual engine::Task<> PlayBoilingFlyingEnergyElement(engine::Ref<engine::Transform> from,
                                                          engine::Ref<engine::Transform> to,
                                                          engine::SpriteHandle icon,
                                                          std::int64_t rewardValue) = 0;
    // Until the last icon has landed, for what would cover the counters.
    virtual engine::Task<> WaitForLast(engine::CancellationToken token) = 0;

    // For as long as the returned value lives.
    virtual engine::Subscription AddEventCardEffectService(engine::TemplateHandle flyingEffect,
                                                           engine::SpriteHandle miniIcon) = 0;
    virtual void RemoveEventCardEffectService() = 0;
    // The blackjack screen tells its column when it opens; it need not be taken back.
    virtual void SetEventButtons(engine::Ref<IEventButtonsScroll> eventButtons) = 0;
};

}
