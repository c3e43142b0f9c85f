#include "features/raids/attack/BiomeAttackStateMachine.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/raids/attack/BiomeAttackArmageddonState.hpp"
#include "features/raids/attack/BiomeAttackBootstrapState.hpp"
#include "features/raids/attack/BiomeAttackCleanupState.hpp"
#include "features/raids/attack/BiomeAttackLazyInitializationState.hpp"
#include "features/raids/attack/BiomeAttackReloadState.hpp"
#include "features/raids/attack/BiomeAttackResultState.hpp"
#include "features/raids/attack/BiomeAttackRevengePanelPresenter.hpp"
#include "features/raids/attack/BiomeAttackTutorialGameLoopState.hpp"
#include "features/raids/attack/CannonAnimationEffect.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

BiomeAttackStateMachine::BiomeAttackStateMachine(Scope* container) : GameModeStateMachine(*container) {
    Add<BiomeAttackLazyInitializationState>();
    Add<BiomeAttackBootstrapState>();
    Add<BiomeAttackGameLoopState>();
    Add<BiomeAttackTutorialGameLoopState>();
    Add<BiomeAttackArmageddonState>();
    Add<BiomeAttackReloadState>();
    Add<BiomeAttackResultState>();
    Add<BiomeAttackCleanupState>();
}

void BiomeAttackStateMachine::Initialize() { EnterState<BiomeAttackLazyInitializationState>(); }
Task<> BiomeAttackStateMachine::EnterBootstrapState() { return EnterState<BiomeAttackBootstrapState>(); }
Task<> BiomeAttackStateMachine::EnterCleanupState() { return EnterState<BiomeAttackCleanupState>(); }

void InstallAttackDebug(Scope& scope) { scope.Bind<DebugAttackWithBiomes>(); }

void AddBiomeAttack() {
    ComponentTypes::Add<BiomeAttackDirigibleEffect, CannonAnimationEffect, RocketBombFlyingEffect>();
    Ui::PanelPresenterTypes::Add<BiomeAttackGamePanelPresenter>(PanelName::BiomeAttackGamePanel);
    Ui::PanelPresenterTypes::Add<BiomeAttackRevengePanelPresenter>(PanelName::BiomeAttackRevengePanel);
    Boot::AddGameMode<BiomeAttackStateMachine, BiomeAttackGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadBiomeAttack,
         .SceneName = "BiomeAttackGameScene",
         .Game = Rewards::GameModeType::BiomeAttack,
         .Announcement = Boot::GameModeAnnouncement{.Title = "raids/AttackAnnouncement",
                                                    .SoundsGroup = SoundsGroupName::BiomeAttackLoading,
                                                    .TitleSound = AudioClipName::AttackAnnouncement,
                                                    .CardsSound = AudioClipName::AttackCardCombo},
         .Coins = &BiomeAttackResultState::CoinsOf,
         .IsReady = Boot::GameMode::Ready::BeforeItBegins,
         .TweensAtExit = {},
         .CleansUpAtExit = false},
        [](Scope& scope) {
            scope.Bind<BiomeAttackPlayersSelectionService, IBiomeAttackPlayersSelectionService>();
            scope.Bind<EnemyKingdom>();
            scope.Bind<Kingdom::BiomeAttackBuildDestroyEffect>();
            scope.Bind<Raid>();
        });
}

}
