#pragma once

#include "engine/base/Registry.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

#include <set>

namespace Features::BlackJack {

// A scenario that fails is forgotten, so that it can't keep the player from the table.
class BlackJackCustomRewardsScenarioService final : public engine::Object,
                                                    public IBlackJackCustomRewardsScenarioService {
public:
    engine::Subscription Add(GlobalEvents::ContentType contentType,
                             engine::Share<IBlackJackCustomRewardsScenario> scenario) override;
    void Keep(GlobalEvents::ContentType contentType,
              engine::Share<IBlackJackCustomRewardsScenario> scenario) override;
    void Remove(GlobalEvents::ContentType contentType) override;
    engine::Task<> ApplyScenarios(engine::CancellationToken token) override;
    bool AnyCanBePlayed() const override;

private:
    bool CanBeAdded(GlobalEvents::ContentType contentType) const;
    std::vector<GlobalEvents::ContentType> InOrder() const;
    engine::Task<> Apply(GlobalEvents::ContentType contentType, engine::CancellationToken token);

    // Makes room for the next one of this kind.
    void ForgetPlayed(GlobalEvents::ContentType contentType, IBlackJackCustomRewardsScenario& scenario);

    engine::Registry<GlobalEvents::ContentType, engine::Share<IBlackJackCustomRewardsScenario>> _scenarios;
    std::set<GlobalEvents::ContentType> _kept; // which nobody takes away
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
};

}
