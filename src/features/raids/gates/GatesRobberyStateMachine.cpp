#include "features/raids/gates/GatesRobberyStateMachine.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/raids/gates/GatesRobberyBootstrapState.hpp"
#include "features/raids/gates/GatesRobberyCleanUpState.hpp"
#include "features/raids/gates/GatesRobberyCompleteState.hpp"
#include "features/raids/gates/GatesRobberyTutorialGameLoopState.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Raids {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

GatesRobberyStateMachine::GatesRobberyStateMachine(Scope* container) : GameModeStateMachine(*container) {
    Add<GatesRobberyBootstrapState>();
    Add<GatesRobberyGameLoopState>();
    Add<GatesRobberyTutorialGameLoopState>();
    Add<GatesRobberyCompleteState>();
    Add<GatesRobberyCleanUpState>();
}

Task<> GatesRobberyStateMachine::EnterBootstrapState() { return EnterState<GatesRobberyBootstrapState>(); }
Task<> GatesRobberyStateMachine::EnterCleanupState() { return EnterState<GatesRobberyCleanUpState>(); }

void AddGatesRobbery() {
    ComponentTypes::Add<GateView>();
    Ui::PanelPresenterTypes::Add<GatesRobberyGamePanelPresenter>(Global::PanelName::GatesRobberyGamePanel);
    Boot::AddGameMode<GatesRobberyStateMachine, GatesRobberyGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadGatesRobberyState,
         .SceneName = "GatesRobberyGameScene",
         .Game = Rewards::GameModeType::GatesRobbery,
         .Announcement = Boot::GameModeAnnouncement{.ScreenDelay = 1.73,
                                                    .TitleDelay = 0.4,
                                                    .Title = "raids/RobberyAnnouncement",
                                                    .SoundsGroup = SoundsGroupName::GateRobberyLoading,
                                                    .TitleSound = AudioClipName::RobberyAnnouncement},
         .Coins = &GatesRobberyBootstrapState::CoinsOf,
         .IsReady = Boot::GameMode::Ready::BeforeItBegins,
         .TweensAtExit = {},
         .CleansUpAtExit = false},
        [](Scope& scope) {
            scope.Bind<GatesRobberyDataService>();
            scope.Bind<Raid>();
        });
}

}
