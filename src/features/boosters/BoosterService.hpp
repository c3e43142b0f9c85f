#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/boosters/BoostersConfig.hpp"
#include "features/boosters/IBoosterService.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Boosters {

// One run of a booster, with what all of them have in common: a countdown, a button on the table and a window
// that explains it. A kind of booster says what it does meanwhile.
class BoosterService : public engine::Object, public virtual IBoosterService {
public:
    explicit BoosterService(BoosterType boosterType);

    // Ends when the booster is seen on the table, unless its time is over by then.
    engine::Task<> Initialize(Rewards::BoosterReward boosterReward, engine::CancellationToken token) override;
    engine::Scope& Container() override { return *_container; }
    engine::Task<> Cleanup() override;
    // The same at once, when the game ends.
    void Close();

    bool IsRunning() const { return _isRunning; }
    bool IsOver() const;
    void AddTime(engine::TimeSpan time);

protected:
    // With the table there.
    virtual void Begin(const Rewards::BoosterReward&) {}
    virtual void End() {}

    Boot::GameModeStateMachine& Table() const { return *_gameModesService->BlackJack(); }
    void StopAutoRoll() const;

    engine::Inject<Ui::IPanelService> _panelService;

private:
    void ShowOnTable();
    engine::Task<> OpenFirstTimePanel();

    const BoosterConfig _config;
    engine::Inject<engine::Scope> _project;
    engine::OpenScope _container;
    engine::CancellationSource _contentAliveCts;
    engine::DateTime _endDate;
    bool _isRunning = false;
    engine::Subscription _panel;
    BlackJack::EventButton _button;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<BlackJack::IBlackJackEventButtons> _eventButtons;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
