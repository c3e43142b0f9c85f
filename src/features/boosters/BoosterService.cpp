#include "features/boosters/BoosterService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Features::Boosters {

using namespace engine;
using Foundation::CurrentTime;
using Foundation::DateTimeCounter;

namespace {

constexpr double whileButtonSparkles = 0.5;
constexpr int mostHandsBefore = 3;

}

BoosterService::BoosterService(BoosterType boosterType)
    : _config(Config<BoostersConfig>()->Boosters.at(boosterType)),
      _container(_project->OpenChild(NameOf(boosterType))) {}

Task<> BoosterService::Initialize(Rewards::BoosterReward boosterReward, CancellationToken token) {
    _contentAliveCts = CancellationSource::Linked({token});
    const CancellationToken alive = _contentAliveCts.Token();
    _endDate = CurrentTime::Now() + boosterReward.Time;
    _container->Bind<DateTimeCounter>(DateTime(), _endDate, _contentAliveCts);
    _container->Get<DateTimeCounter>(); // it counts from now on
    const Global::PanelName panelName = _config.PanelData.PanelName;
    if (_panelStorage->Exist(panelName)) // the last booster of this kind is still leaving the screen
        co_await Until([this, panelName] { return !_panelStorage->Exist(panelName); }, alive);
    _panel = co_await _panelStorage->Add(_config.PanelData, *_container, alive);
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState, alive);
    if (IsOver())
        co_return;
    _isRunning = true;
    Begin(boosterReward);
    ShowOnTable();
}

void BoosterService::ShowOnTable() {
    _button = _eventButtons->AddEventButton(
        {.ContentType = _config.ContentType,
         .EndDate = _endDate,
         .Picture = _config.Icon,
         .Template = TemplateHandle("table/BoosterButton"),
         .Tapped = [this] { _singlePanelScenarioService->OpenPanel(_config.PanelData.PanelName); },
         .Container = &*_container});
    StopAutoRoll();
    _globalEventsRewardsService->ApplyGiveoutLogic(
        [self = Share<BoosterService>(this)] { return self->OpenFirstTimePanel(); });
}

// It would cover the counters to which the coins that came with it still fly, and its button's first sparkle.
Task<> BoosterService::OpenFirstTimePanel() {
    const CancellationToken alive = _contentAliveCts.Token();
    co_await WasCancelled(Pause(whileButtonSparkles, alive));
    auto* flights = _flyingEffectsService.Find();
    bool haveLanded = !flights;
    for (int hands = 0; hands < mostHandsBefore && !haveLanded; ++hands) { // he may play on meanwhile
        co_await WasCancelled(_eventButtons->WaitUntilQuiet(alive));
        const Task<> landing = flights->WaitForLast(alive);
        haveLanded = landing.IsFinished();
        co_await WasCancelled(landing);
    }
    co_await WasCancelled(_eventButtons->WaitUntilQuiet(alive));
    if (!alive.IsCancelled())
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(_config.PanelData.PanelName);
}

bool BoosterService::IsOver() const { return CurrentTime::Now() > _endDate; }

void BoosterService::AddTime(TimeSpan time) {
    _endDate += time;
    _container->Get<DateTimeCounter>().Add(time);
    if (_button)
        _button->SetEndDate(_endDate);
}

void BoosterService::StopAutoRoll() const {
    auto& autoRoll = Table().Resolve<BlackJack::IAutoRollService>()->AutoRollEnabled();
    if (autoRoll.Value())
        autoRoll.SetValue(false);
}

Task<> BoosterService::Cleanup() {
    if (std::exchange(_isRunning, false))
        End();
    _contentAliveCts.Cancel();
    co_await WhenAll(_panelService->HidePanelWithAnimation(_config.PanelData.PanelName),
                     _eventButtons->RemoveEventButton(std::move(_button)));
    co_await NextFrame(); // only now they are destroyed, and need the booster's services no more
    Close();
}

void BoosterService::Close() {
    _contentAliveCts.Cancel();
    _button = {};
    _panel = {};
    _container.Close();
}

}
