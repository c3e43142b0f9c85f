#pragma once

#include "engine/config/Config.hpp"
#include "engine/window/Desktop.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/rateus/RateUsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::RateUs {

// Where the game can be rated in public.
struct StoreConfig {
    static constexpr const char* FileName = "rateus/Store";

    // Of the store; without one nothing opens.
    std::string Address;
    std::string ApplicationId;
};
BOOST_DESCRIBE_STRUCT(StoreConfig, (), (Address, ApplicationId))

// Asks for stars. Who is happy is led to the store, who isn't is asked what is wrong. Who just closes the
// window has answered too, and is never asked again.
class BlackJackRateUsScenario final : public engine::Object,
                                      public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit BlackJackRateUsScenario(BlackJack::IBlackJackCustomRewardsScenarioService& queue)
        : _queue(queue) {}

    // Whoever has earned something gets it first.
    bool CanBePlayed() override {
        return _rateUsService->NeedToShowRateUs() && !_giveoutRewardsService->RewardsExist() &&
               !_gameSimulator->IsSimulation();
    }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Task<> Ask();
    void OpenStore() const;

    BlackJack::IBlackJackCustomRewardsScenarioService& _queue;
    engine::Config<StoreConfig> _store;
    engine::Inject<RateUsService> _rateUsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<engine::IDesktop> _desktop;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
