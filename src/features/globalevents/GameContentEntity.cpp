#include "features/globalevents/GameContentEntity.hpp"

#include "boot/modes/GameModes.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/RunSettlement.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "logging/Log.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"

namespace Features::GlobalEvents {

using namespace engine;
using Boot::GameModeStateMachine;
using Boot::IGameModesService;

namespace {

// What fails at the end of a run keeps nothing else of it alive.
Task<> TryTo(Task<> step) {
    return Foundation::Tolerate<Log::GlobalEvent>(
        "A run ends although its last step failed:", std::move(step), {});
}

// Ends with its run, wherever it is just then: its services go too.
class ScenarioOfRun final : public Object, public BlackJack::IBlackJackCustomRewardsScenario {
public:
    ScenarioOfRun(Share<BlackJack::IBlackJackCustomRewardsScenario> scenario, CancellationToken runToken)
        : _scenario(std::move(scenario)),
          _runToken(std::move(runToken)) {}

    bool CanBePlayed() override { return !_runToken.IsCancelled() && _scenario->CanBePlayed(); }
    bool NeedsQuietTable() override { return _scenario->NeedsQuietTable(); }
    Task<> Apply(CancellationToken token) override {
        const auto both = CancellationSource::Linked({std::move(token), _runToken});
        co_await _scenario->Apply(both.Token());
    }

private:
    const Share<BlackJack::IBlackJackCustomRewardsScenario> _scenario;
    const CancellationToken _runToken;
};

}

GameContentEntity::GameContentEntity(EventCalendarData contentData)
    : _contentData(std::move(contentData)),
      _container(_project->OpenChild(GenerateId(_contentData))) {
    _container->BindInstance(Share<GameContentEntity>(this)); // until the scope is closed
    _container->Bind<Foundation::DateTimeCounter>(_contentData.StartDate, _contentData.EndDate,
                                                  _contentAliveCts);
}

Scope& GameContentEntity::Container() const {
    if (!_container)
        throw Cancelled();
    return *_container;
}

Task<> GameContentEntity::Deactivate() { return _globalEventsGameContentService->Deactivate(Ref(*this)); }

void GameContentEntity::Keep(Subscription registration) {
    Container(); // too late for a run that has ended
    _registrations += std::move(registration);
}

Task<> GameContentEntity::AddPanel(Global::PanelName panelName, std::string assetKey) {
    return AddPanel(
        {panelName, Global::PanelLocation::PopUp, false, Boot::AssetReference(std::move(assetKey))});
}

Task<> GameContentEntity::AddPanel(Ui::PanelData panelData) {
    Keep(co_await _panelStorage->Add(panelData, Container(), ContentAliveToken()));
    _panels.push_back(panelData.PanelName);
}

void GameContentEntity::AddSounds(Presentation::SoundsGroupName groupName) {
    Keep(Container().Get<Presentation::ISoundsStorage>().Add(
        {groupName, Config<Presentation::GroupSoundsConfig>("sounds/groups/" + NameOf(groupName))}));
}

Task<> GameContentEntity::AddSave(SaveSystem::ISaveLoadService& save) {
    return AsTask(save.InitializeAndLoad().Under(ContentAliveToken()));
}

void GameContentEntity::AddButton(Global::PanelName panelName, TemplateHandle buttonTemplate,
                                  BlackJack::ButtonLocation location) {
    AddButton({.Location = location, .Template = std::move(buttonTemplate), .Tapped = [this, panelName] {
                   _singlePanelScenarioService->OpenPanel(panelName);
               }});
    if (Container().Find<IGameContentEntityNotifyDataProvider>()) {
        _notifyView = Container().Create<GameContentEntityNotifyView>(_button, panelName);
        _notifyView->Initialize();
    }
}

void GameContentEntity::AddButton(BlackJack::EventButtonData buttonData) {
    buttonData.ContentType = _contentData.GameContentType;
    buttonData.EndDate = buttonData.EndDate.value_or(_contentData.EndDate);
    buttonData.Container = &Container();
    _button = _eventButtons->AddEventButton(std::move(buttonData));
}

void GameContentEntity::MarkBalance(std::int64_t balance) {
    const auto show = [this](std::int64_t count) {
        constexpr std::int64_t mostShown = 99;
        Mark(count < 1 ? "" : count > mostShown ? std::to_string(mostShown) + "+" : std::to_string(count));
    };
    const auto last = std::exchange(_markedBalance, balance);
    _balanceCount.Kill();
    if (last)
        _balanceCount =
            CountTo(std::max<std::int64_t>(*last, 1), balance, 0.5, show).KillWith(ContentAliveToken());
    else
        show(balance);
}

void GameContentEntity::RemoveButton() {
    _notifyView = nullptr;
    if (_button)
        _buttonLeaving = _eventButtons->RemoveEventButton(std::move(_button));
}

void GameContentEntity::BringTo(Boot::GlobalState mode, Bring bring) { BringLater(mode, std::move(bring)); }

Task<> GameContentEntity::BringLater(Boot::GlobalState mode, Bring bring) {
    co_await _gameModesService->WaitForInitializationOf(mode, ContentAliveToken());
    Keep(bring(*_gameModesService->Of(mode)));
}

void GameContentEntity::BringToEach(Boot::GlobalState mode, Bring bring) {
    Keep(_gameModesService->OnGameSceneInitialized().Subscribe(
        [this, mode, bring = std::move(bring)](const std::string& sceneName) {
            if (sceneName == Boot::GameModes::Of(mode).SceneName)
                Keep(bring(*_gameModesService->Of(mode)));
        }));
}

void GameContentEntity::AddScenario(const char* queue,
                                    Share<BlackJack::IBlackJackCustomRewardsScenario> scenario) {
    scenario = Make<ScenarioOfRun>(std::move(scenario), ContentAliveToken());
    BringTo(Boot::GlobalState::LoadBlackJackState, [this, queue, scenario](GameModeStateMachine& table) {
        return table.ResolveWithId<BlackJack::IBlackJackCustomRewardsScenarioService>(queue)->Add(
            _contentData.GameContentType, scenario);
    });
}

Task<> GameContentEntity::Warmup() {
    const CancellationToken token = ContentAliveToken();
    const std::string kind = NameOf(_contentData.GameContentType);
    _warmupWasStarted = true;
    Log::GlobalEvent::Debug("Start Warmup Type: {} ID: {}", kind, _contentData.GameContentID);
    if (!co_await _warmup->WarmupGoogleSheets(token))
        co_return TellInvalid("GoogleSheet Content");
    if (!co_await _warmup->WarmupContent(token))
        co_return TellInvalid("Warmup Content");
    InstallContainer(Container());
    if (!co_await _warmup->WarmupUI(token))
        co_return TellInvalid("Warmup UI");
    _isWarm = true;
    Log::GlobalEvent::Debug("End Warmup Type: {} ID: {}", kind, _contentData.GameContentID);
}

Task<bool> GameContentEntity::PrepareForRecord() {
    const CancellationToken token = ContentAliveToken();
    bool isDefined = co_await _warmup->LoadDefinition(token);
    for (std::size_t other = 0; !isDefined || !co_await _warmup->WarmupGoogleSheets(token); ++other)
        if (!(isDefined = _warmup->UseDefinition(other)))
            co_return false;
    InstallContainer(Container());
    co_return true;
}

void GameContentEntity::TellInvalid(std::string_view what) const {
    Log::GlobalEvent::Error("{} Invalid: {} ID: {}", what, NameOf(_contentData.GameContentType),
                            _contentData.GameContentID);
}

Task<> GameContentEntity::CancelEntity() {
    if (!std::exchange(_isEnding, true))
        _end = End();
    return _end;
}

Task<> GameContentEntity::End() {
    _contentAliveCts.Cancel();
    if (_initializationWasStarted)
        co_await TryTo(ProcessDeactivationLogic());
    co_await TryTo(LeaveScreen());
    if (_initializationWasStarted && _container)
        co_await TryTo(_project->Get<RunSettlement>().Settle(Ref<GameContentEntity>(*this)));
    if (_warmupWasStarted && _container) // the game may have been closed meanwhile
        _warmup->Cleanup();
    Close();
}

Task<> GameContentEntity::LeaveScreen() {
    const bool isSeen = _button || !_buttonLeaving.IsFinished() || !_panels.empty();
    RemoveButton();
    if (!isSeen)
        co_return;
    std::vector<Task<>> leaving{_buttonLeaving};
    for (const Global::PanelName panel : _panels)
        leaving.push_back(_panelService->HidePanelWithAnimation(panel));
    co_await WhenAll(std::move(leaving));
    for (const Global::PanelName panel : _panels)
        co_await _panelService->HidePanelForce(panel); // whoever else is closing it may not be done
    co_await NextFrame(); // only now it is destroyed, and needs the run's services no more
}

void GameContentEntity::Close() {
    _isEnding = true;
    _contentAliveCts.Cancel();
    _notifyView = nullptr;
    _button = {};
    _registrations.Clear();
    _container.Close();
}

}
