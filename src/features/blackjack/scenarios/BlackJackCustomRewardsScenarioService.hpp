#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/base/Registry.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

#include <map>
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
    engine::Task<> PlaySoon() override;

private:
    bool CanBeAdded(GlobalEvents::ContentType contentType);
    std::vector<GlobalEvents::ContentType> InOrder() const;
    bool IsQueued(GlobalEvents::ContentType contentType,
                  const IBlackJackCustomRewardsScenario& scenario) const;
    bool IsDue(GlobalEvents::ContentType contentType, IBlackJackCustomRewardsScenario& scenario) const;
    // What lies over the table, or flies there, has the player's eyes.
    engine::Task<> WaitForTable(engine::CancellationToken token);
    engine::Task<> WaitForCounters(engine::CancellationToken token);
    engine::Task<> Apply(GlobalEvents::ContentType contentType, engine::CancellationToken token);

    void LeaveForLater(GlobalEvents::ContentType contentType);
    // Makes room for the next one of this kind.
    void ForgetPlayed(GlobalEvents::ContentType contentType, IBlackJackCustomRewardsScenario& scenario);

    engine::Registry<GlobalEvents::ContentType, engine::Share<IBlackJackCustomRewardsScenario>> _scenarios;
    std::set<GlobalEvents::ContentType> _kept; // which nobody takes away
    // Those that did nothing and still want to play, with the time of the frame loop when they may again.
    std::map<GlobalEvents::ContentType, double> _leftForLater;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
    engine::Inject<IBlackJackInputToUIService> _inputToUIService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
};

}
