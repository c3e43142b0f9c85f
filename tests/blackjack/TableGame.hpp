#pragma once

#include "backend/NakamaService.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/host/Session.hpp"
#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/states/GameLoopStates.hpp"
#include "game/Game.hpp"
#include "game/ProjectInstaller.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

#include <unistd.h>

// The whole game in virtual time, with its server in memory and a player who knows only the table.
class TableGame : public testing::Test {
protected:
    static void SetUpTestSuite() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        static const bool isKnown = (Cardkeep::AddGameContent(), true);
        (void)isKnown;
    }
    TableGame() {
        engine::SetDataFolder(_folder);
        Server.emplace(GameServers::GameServerSettings{.TablesFolder = engine::ContentFolder() / "tables"});
        Line.emplace(*Server);
    }
    ~TableGame() override {
        Game.reset();
        engine::SetDataFolder({});
        std::filesystem::remove_all(_folder);
    }

    // Until the player can tap the deck.
    void Start() {
        Game.emplace([this](engine::Scope& scope) {
            BackEnd::InstallBackend(scope, "");
            scope.Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport>(&*Line);
        });
        WaitFor<Features::BlackJack::BlackJackGameLoopState>();
    }

    engine::FrameLoop& Loop() { return Game->Running().Loop(); }
    Boot::GameModeStateMachine& Machine() {
        return *Game->Running().GetScope().Get<Boot::IGameModesService>().BlackJack();
    }
    template <class State>
    void WaitFor() {
        const bool isThere = Loop().RunUntil([this] {
            const auto& machine = Game->Running().GetScope().Get<Boot::IGameModesService>().BlackJack();
            return machine && machine->IsActive<State>();
        });
        ASSERT_TRUE(isThere) << "It stays in " << Machine().ActiveState()->name() << ". "
                             << testing::PrintToString(Log.Errors);
    }
    template <class Service>
    Service& Table() {
        return *Machine().Resolve<Service>();
    }
    void TapDeck() { Table<Features::BlackJack::IDeckClickController>().SingleClick().Raise(); }
    std::int64_t Stored(const std::string& key) { return Server->Balance(key); }

    LogCapture Log;
    std::optional<GameServers::GameServer> Server;
    std::optional<BackEnd::ServerLine> Line;
    std::optional<Cardkeep::Game> Game;

private:
    const std::filesystem::path _folder = testing::TempDir() + "table-" + std::to_string(getpid());
    engine::Random _random{7};
    const engine::SharedRandomOverride _sameHands{_random};
};
