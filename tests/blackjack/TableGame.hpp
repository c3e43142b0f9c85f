#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/config/Config.hpp"
#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "foundation/scene/Actor.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/KnownBalance.hpp"
#include "support/LogCapture.hpp"
#include "ui/components/ClicksHandler.hpp"

#include <gmock/gmock.h>

#include <unistd.h>

// The whole game in virtual time, with its server in memory and a player who knows only the table. The first
// hands of a new player are prepared, so each test knows its cards.
class TableGame : public testing::Test {
protected:
    static void SetUpTestSuite() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        static const bool isKnown = (Cardkeep::AddGameContent(), true);
        (void)isKnown;
    }
    TableGame() {
        engine::SetDataFolder(_folder);
        Server.PassTime(engine::DateTime(2026, 12, 23, 8) - Server.Now()); // midnight is far
        SetKnownBalance(Server.Line().Server);
        // Nothing that starts by itself for a new player.
        Server.Line().Server.SetTable("LocalEvents.Definition", "GameContentType,GameContentID,Context");
        // Nor does anything offer more energy.
        Server.Line().Server.SetRow("Balance.Game", "100,10000,15,25,false,24000");
        Server.Line().Server.SetTable("BlackJack.NextDeckMultipliers",
                                      "Energy,Reward_Multiplier,Fold_Cards_Multiplier\n"
                                      "0,1,1\n10,2,2\n25,3,3\n50,5,5\n120,10,10\n300,20,20\n");
        SkipTutorials(true);
    }
    ~TableGame() override {
        Game.reset();
        engine::ConfigFile::Clear();
        engine::SetDataFolder({});
        std::filesystem::remove_all(_folder);
    }

    // Before the game starts: whether a new player's first hands are like all others.
    static void SkipTutorials(bool areSkipped) {
        engine::Config<Presentation::TutorialConfig>::Change([areSkipped](auto& config) {
            config.IsSkipTutorial = areSkipped;
            std::erase(config.Stages, Presentation::StageId::BuildMeta); // he has seen his island
        });
    }
    void StartGame() { Game.emplace(Server.Connect()); }
    void Start() {
        StartGame();
        WaitForTap();
    }

    engine::FrameLoop& Loop() { return Game->Running().Loop(); }
    template <class Service>
    Service& Get() {
        return Game->Running().GetScope().Get<Service>();
    }
    bool IsAtTable() { return bool(Get<Boot::IGameModesService>().BlackJack()); }
    Boot::GameModeStateMachine& Machine() { return *Get<Boot::IGameModesService>().BlackJack(); }
    template <class Service>
    Service& Table() {
        return *Machine().Resolve<Service>();
    }
    template <class State>
    bool IsIn() {
        const auto& machine = Get<Boot::IGameModesService>().BlackJack();
        return machine && machine->IsActive<State>();
    }
    template <class State>
    void WaitFor() {
        WaitUntil([this] { return IsIn<State>(); });
    }
    // Until the player can tap the deck.
    void WaitForTap() {
        using namespace Features::BlackJack;
        WaitUntil([this] {
            return IsIn<BlackJackGameLoopState>() && Table<IDeckClickController>().IsCanBePressed();
        });
    }
    void WaitUntil(const std::function<bool()>& condition) {
        ASSERT_TRUE(Loop().RunUntil(condition))
            << "It stays in " << (IsAtTable() ? Machine().ActiveState()->name() : "its start") << ". "
            << testing::PrintToString(Log.Errors);
    }

    void TapDeck() { Table<Features::BlackJack::IDeckClickController>().SingleClick().Raise(); }
    void HoldDeck() {
        using namespace Features::BlackJack;
        const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
        finger->PointerDown.Raise();
        Loop().Run(1);
        finger->PointerUp.Raise();
    }
    // From the tap until the next one is possible.
    void PlayHand() {
        TapDeck();
        WaitForTap();
    }
    std::int64_t Stored(const std::string& key) {
        return std::max<std::int64_t>(Line.Server.Balance(key), 0);
    }
    void SetEnergy(std::int64_t energy) {
        Line.Server.SetBalance("energy", energy);
        Get<Rewards::Wallet>().Energy.Update(energy, 0);
    }

    LogCapture Log;
    Cardkeep::DrivenServer Server;
    BackEnd::ServerLine& Line = Server.Line();
    std::optional<Cardkeep::Game> Game;

private:
    const std::filesystem::path _folder = testing::TempDir() + "table-" + std::to_string(getpid());
    engine::Random _random{7};
    const engine::SharedRandomOverride _sameHands{_random};
};
