#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/animation/Tween.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/globalevents/GameContentEntityNotifyView.hpp"
#include "features/globalevents/WarmupEntity.hpp"
#include "presentation/sounds/SoundsGroupName.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"
#include "ui/panels/PanelStorage.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::GlobalEvents {

class IGlobalEventsGameContentService;

// One run of a piece of timed content, from its row in the calendar to its end. It has a scope of its own for
// its services, and whatever it brings to the rest of the game goes with it. A kind of content says what that
// is; docs/features.md shows a whole one.
class GameContentEntity : public engine::Object {
public:
    explicit GameContentEntity(EventCalendarData contentData);

    const EventCalendarData& ContentData() const { return _contentData; }
    WarmupEntity& LocalWarmupEntity() const { return *_warmup; }
    // Where the run's services are. They find the run itself there too: Inject<GameContentEntity> _run;
    // Whoever still asks for them when the run has ended is cancelled.
    engine::Scope& Container() const;
    // Cancelled when the run ends, before anything of it goes.
    engine::CancellationToken ContentAliveToken() const { return _contentAliveCts.Token(); }

    // Ends the run before its time.
    engine::Task<> Deactivate();

    // What the run brings to the rest of the game; all of it goes with the run.
    // The value that any registry's Add returned, such as for rewards or buttons of the menu.
    void Keep(engine::Subscription registration);
    // A window with the run's services, ready to open.
    engine::Task<> AddPanel(Global::PanelName panelName, std::string assetKey);
    engine::Task<> AddPanel(Ui::PanelData panelData);
    // The sounds of "sounds/groups/NAME", below content/config.
    void AddSounds(Presentation::SoundsGroupName groupName);
    // Loads a stored object; the owners, services of the run, take their fields out of it and put them back.
    template <class SaveService, class... Owners>
    engine::Task<> AddSave() {
        auto& save = Container().Get<SaveService>();
        (Keep(save.Register(Container().Get<Owners>())), ...);
        return AddSave(save);
    }
    // A button on the table, its template on the base of "table/EventButton", with the time that is left. A
    // tap opens the panel. Where the run binds an IGameContentEntityNotifyDataProvider, the button has a mark
    // until the player has seen the panel.
    void AddButton(Global::PanelName panelName, engine::TemplateHandle buttonTemplate,
                   BlackJack::ButtonLocation location = BlackJack::ButtonLocation::RightDynamicPanel);
    // The same with what is named here; the run adds its kind, end and services.
    void AddButton(BlackJack::EventButtonData buttonData);
    // None before there is one.
    const BlackJack::EventButton& Button() const { return _button; }
    // Lets it pop away before the run ends, such as with its prize.
    void RemoveButton();
    // The red mark on the button, see BlackJack::IEventButton. Nothing without one: when the run ends, the
    // button goes before the windows do.
    void Mark(std::string mark) {
        if (_button)
            _button->SetMark(std::move(mark));
    }
    // The same with how much of the event's currency the player has. It counts to a new balance.
    void MarkBalance(std::int64_t balance);
    // Something for the table or the building site, as soon as that is there:
    //     BringTo(Boot::GlobalState::LoadBlackJackState, [this](Boot::GameModeStateMachine& table) {
    //         return table.AddState(Container().Create<PicnicState>());
    //     });
    using Bring = std::function<engine::Subscription(Boot::GameModeStateMachine& mode)>;
    void BringTo(Boot::GlobalState mode, Bring bring);
    // The same for a mode whose scene comes and goes, each time anew.
    void BringToEach(Boot::GlobalState mode, Bring bring);
    // What the player is to see at the table, in one of the queues that
    // IBlackJackCustomRewardsScenarioService names.
    void AddScenario(const char* queue, engine::Share<BlackJack::IBlackJackCustomRewardsScenario> scenario);

protected:
    // Made with the run's services, and found among them by its own class too.
    template <class ItsWarmup>
    void UseWarmup() {
        Container().Bind<ItsWarmup, WarmupEntity>(_contentData);
        _warmup = &Container().Get<WarmupEntity>();
    }
    // After the tables and the content were warmed up.
    virtual void InstallContainer(engine::Scope& container) = 0;
    // Starts the run.
    virtual engine::Task<> ProcessInitializationLogic() = 0;
    // Only for what doesn't end by itself. The services and panels are still there.
    virtual engine::Task<> ProcessDeactivationLogic() { return {}; }

private:
    friend class GlobalEventsGameContentService;
    friend class GlobalEventsGameContentEntitiesActivator;
    friend class RunSettlement;

    // These are called by the two services that look after all runs.
    engine::Task<> Warmup();
    // Tables and services without a screen. False when its kind has no tables any more.
    engine::Task<bool> PrepareForRecord();
    engine::Task<> CancelEntity();
    void Close();

    void TellInvalid(std::string_view what) const;
    engine::Task<> End();
    engine::Task<> LeaveScreen();
    engine::Task<> AddSave(SaveSystem::ISaveLoadService& save);
    engine::Task<> BringLater(Boot::GlobalState mode, Bring bring);

    const EventCalendarData _contentData;
    engine::Inject<engine::Scope> _project;
    engine::CancellationSource _contentAliveCts;
    engine::OpenScope _container;
    WarmupEntity* _warmup = nullptr;
    // How far it has come.
    bool _isDefined = false;
    bool _warmupWasStarted = false;
    bool _isWarm = false;
    bool _initializationWasStarted = false;
    bool _isInitialized = false;
    bool _isEnding = false;
    engine::Task<> _end;

    std::vector<Global::PanelName> _panels;
    BlackJack::EventButton _button;
    engine::Task<> _buttonLeaving;
    engine::Share<GameContentEntityNotifyView> _notifyView;
    std::optional<std::int64_t> _markedBalance;
    engine::Tween _balanceCount;
    engine::Subscriptions _registrations;
    engine::Inject<IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<BlackJack::IBlackJackEventButtons> _eventButtons;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

// A run that is readied by this class.
template <class ItsWarmup>
class GameContentEntityOf : public GameContentEntity {
public:
    explicit GameContentEntityOf(EventCalendarData contentData) : GameContentEntity(std::move(contentData)) {
        UseWarmup<ItsWarmup>();
    }
    const ItsWarmup& LocalWarmupEntity() const {
        return static_cast<const ItsWarmup&>(GameContentEntity::LocalWarmupEntity());
    }
};

}
