/*
 * Declares the service behind the flying icons, together with the config that gives it templates
 * and looks. The Play overrides meet in the private PlayFlyingElement, which leaves the time of
 * the latest landing for WaitForLast. Two effects outlast a single flight and are held here: the
 * level effect, made by Initialize, and the event card effect, which comes and goes while the
 * service lives.
 */
#pragma once

#include "engine/base/Endings.hpp"
#include "engine/config/Config.hpp"
#include "engine/scene/World.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Presentation {

struct FlyingEffectsConfig {
    static constexpr const char* FileName = "presentation/FlyingEffectsConfig";

    // LevelPrefab goes to LevelFlyingEffect. The other three are instantiated as
    // FlyingElementsMonoComponent, so their templates have to carry that component.
    engine::TemplateHandle LevelPrefab, FlyingLinearElementsPrefab, FlyingBoilingElementsPrefab,
        FlyingBoilingEnergyElementPrefab;
    // Icons without a line here fly as they are.
    std::vector<FlyingLook> Looks;
};
// Boost.Describe knows just the members named in this list, so a new field has to be added here as
// well.
BOOST_DESCRIBE_STRUCT(FlyingEffectsConfig, (),
                      (LevelPrefab, FlyingLinearElementsPrefab, FlyingBoilingElementsPrefab,
                       FlyingBoilingEnergyElementPrefab, Looks))

class FlyingEffectsService final : public engine::Object, public IFlyingEffectsService {
public:
    engine::Task<> Initialize(engine::CancellationToken token) override;
    // Follows the pointer without a test, so Initialize has to come first.
    LevelFlyingEffect& LevelEffect() override { return *_levelEffect; }
    // Empty before the first Add and after a removal, so callers test it.
    engine::Ref<EventCardFlyingEffect> EventCardEffect() override { return _eventCardEffect; }
    engine::Task<> PlayLinearFlyingElements(engine::Ref<engine::Transform> from,
                                            engine::Ref<engine::Transform> to, engine::SpriteHandle icon,
                                            engine::CancellationToken token, int count) override;
    engine::Task<> PlayBoilingFlyingElements(engine::Ref<engine::Transform> from,
                                             engine::Ref<engine::Transform> to, engine::SpriteHandle icon,
                                             std::int64_t rewardValue, Landing landing) override;
    engine::Task<> PlayBoilingFlyingElementsPlinko(engine::Ref<engine::Transform> from,
                                                   engine::Ref<engine::Transform> to,
                                                   engine::SpriteHandle icon, std::int64_t rewardValue,
                                                   engine::CancellationToken token) override;
    engine::Task<> PlayBoilingFlyingEnergyElement(engine::Ref<engine::Transform> from,
                                                  engine::Ref<engine::Transform> to,
                                                  engine::SpriteHandle icon,
                                                  std::int64_t rewardValue) override;
    engine::Task<> WaitForLast(engine::CancellationToken token) override;
    engine::Subscription AddEventCardEffectService(engine::TemplateHandle flyingEffect,
                                                   engine::SpriteHandle miniIcon) override;
    void RemoveEventCardEffectService() override;
    // Takes the place of the column set before. With an empty one, Plinko flights go without
    // scrolling.
    void SetEventButtons(engine::Ref<IEventButtonsScroll> eventButtons) override {
        _eventButtons = std::move(eventButtons);
    }

private:
    engine::Task<> PlayFlyingElement(const engine::TemplateHandle& flight,
                                     engine::Ref<engine::Transform> from, engine::Ref<engine::Transform> to,
                                     engine::SpriteHandle icon, std::int64_t rewardValue, Landing landing);
    FlyingLook LookOf(engine::SpriteHandle icon) const;

    engine::Inject<IEffectsCanvas> _canvas;
    engine::Inject<engine::World> _world;
    engine::Inject<engine::Scope> _scope;
    engine::Config<FlyingEffectsConfig> _effectsConfig;
    engine::Share<LevelFlyingEffect> _levelEffect;
    engine::Share<EventCardFlyingEffect> _eventCardEffect;
    engine::Ref<IEventButtonsScroll> _eventButtons;
    // The subscriptions it gives out run a callback that captures this service.
    engine::Endings _added;
    // Only ever moves forward. At 0, before the first flight, WaitForLast ends at once.
    double _lastLanding = 0; // as the frame loop counts
};

}
