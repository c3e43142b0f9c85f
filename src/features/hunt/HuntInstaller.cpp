#include "features/hunt/HuntInstaller.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/hunt/DuckHuntActorsInteractorService.hpp"
#include "features/hunt/DuckHuntGamePanelPresenter.hpp"
#include "features/hunt/DuckHuntPartySpawner.hpp"
#include "features/hunt/DuckHuntStateMachine.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

#include <numeric>

namespace Features::Hunt {

using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

namespace {

void InstallDuckHunt(engine::Scope& scope) {
    scope.Bind<DuckHuntRuntimeService, IDuckHuntRuntimeService>();
    scope.Bind<DuckHuntPayment>();
    scope.Bind<DuckHuntPartySpawner>();
    scope.Bind<DuckHuntActorsInteractorService>();
}

std::int64_t CoinsOf(engine::Scope& table) {
    const auto& rewards = table.Get<Markov::BlackJackMarkovProcessData>().DuckHuntRewards;
    return std::accumulate(rewards.begin(), rewards.end(), std::int64_t{});
}

}

void InstallHunt(engine::Scope& scope) { scope.Bind<DuckHuntSpawnPointsScenario>(); }

void AddHunt() {
    engine::ComponentTypes::Add<DuckActor, DuckHuntHitsObserverMonoComponent, DuckHuntRewardMonoComponent>();
    Ui::PanelPresenterTypes::Add<DuckHuntGamePanelPresenter>(Global::PanelName::DuckHuntPartyGamePanel);
    Boot::AddGameMode<DuckHuntStateMachine, DuckHuntPartyGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadDuckHuntPartyState,
         .SceneName = "DuckHuntPartyGameScene",
         .Game = Rewards::GameModeType::DuckHunt,
         .Announcement = Boot::GameModeAnnouncement{.ScreenDelay = 1.25,
                                                    .Title = "hunt/Announcement",
                                                    .SoundsGroup = SoundsGroupName::RoyalHuntLoading,
                                                    .TitleSound = AudioClipName::RoyalHuntAnnouncement,
                                                    .CardsSound = AudioClipName::AttackCardCombo},
         .Coins = &CoinsOf,
         .Camera = Boot::GameMode::View::Unchanged,
         .IsReady = Boot::GameMode::Ready::BeforeItBegins,
         .TweensAtExit = {},
         .CleansUpAtExit = false},
        InstallDuckHunt);
}

}
