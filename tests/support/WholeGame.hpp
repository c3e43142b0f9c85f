#pragma once

#include "boot/IGameStateMachine.hpp"
#include "engine/config/Config.hpp"
#include "engine/sound/AudioSource.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/KnownBalance.hpp"
#include "support/LogCapture.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"

#include <gmock/gmock.h>

#include <regex>

// The whole game in virtual time, with its server in memory and nobody watching.
class WholeGame : public testing::Test {
protected:
    static void SetUpTestSuite() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        Cardkeep::AddGameContent();
    }
    enum class Tables { Known, OfTheGame };
    explicit WholeGame(Tables tables = Tables::Known) {
        engine::SetDataFolder(testing::TempDir() + "cardkeep-game-" + std::to_string(getpid()));
        std::filesystem::remove_all(engine::DataFolder());
        engine::Preferences::RemoveAll();
        // Nothing that starts by itself for a new player.
        Server.Line().Server.SetTable("LocalEvents.Definition", "GameContentType,GameContentID,Context");
        // Nobody attacks while the player is away.
        Server.Line().Server.SetTable("Bots.Definition",
                                      "AttackIntervalMinutes,FirstAttackInterval\n100000000,100000000\n");
        OpenAllEvents();
        if (tables == Tables::Known)
            SetKnownBalance(Server.Line().Server);
        Server.PassTime(engine::DateTime(2026, 12, 23, 8) - Server.Now()); // midnight is far
        Game.emplace(Server.Connect());
        Play("tutorial built"); // so the game begins at the table
    }
    ~WholeGame() override {
        Game.reset();
        engine::ConfigFile::Clear(); // "tutorial off" changes one
    }
    // Each comes with a kingdom of its own; here all are on from the first one.
    void OpenAllEvents() {
        GameServers::GameServer& server = Server.Line().Server;
        for (const char* table : {"Achievements.Definition", "Battler.Battler", "EventBarTable.Definition",
                                  "KingdomBoom.Definition", "MagicNumberEvent.MagicNumberGeneral",
                                  "MiniSlot.Definition", "Plinko.Definition", "Tournament.Tournament"})
            server.SetTable(table,
                            std::regex_replace(server.TableText(table), std::regex(R"(,\d+,\d+)"), ",1,1"));
    }
    template <class Service>
    Service& Get() {
        return Game->Running().GetScope().Get<Service>();
    }
    std::optional<Boot::GlobalState> Mode() { return Get<Boot::IGameStateMachine>().CurrentState(); }
    bool RunTo(Boot::GlobalState mode, double seconds = 60) {
        return Game->Running().Loop().RunUntil(
            [&] {
                return Mode() == mode && !Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
            },
            seconds);
    }
    // And a moment longer, for what greets the player there.
    void GoToTheTable() {
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        Run(3);
    }
    std::int64_t Coins() { return Get<Rewards::Wallet>().Money.Balance.Value(); }
    // Until nothing is left that the player was to be given.
    bool RunUntilPaid(double seconds = 60) {
        auto& giveout = Get<Rewards::IGiveoutRewardsService>();
        return Game->Running().Loop().RunUntil(
            [&giveout] { return !giveout.GiveoutInProgress() && !giveout.RewardsExist(); }, seconds);
    }
    void Run(double seconds) { Game->Running().Loop().Run(seconds); }
    // By a command of the driver, such as "tap MenuButton".
    std::string Play(std::string_view command) {
        Driving::Driver driver(*Game);
        Server.AddCommands(driver, *Game);
        return driver.Do(command);
    }
    // Whether the game has asked the server for a payment of this source since somebody last looked.
    bool HasPaidFor(const std::string& source) {
        return std::ranges::any_of(Server.Line().TakeCalls(), [&source](const std::string& call) {
            return call.starts_with("update_wallet") && call.contains(source);
        });
    }
    // The sounds of this moment.
    std::vector<std::string> Heard() {
        std::vector<std::string> heard;
        for (const auto* source : Game->Running().GetWorld().Root().GetAllInChildren<engine::AudioSource>())
            if (source->IsPlaying())
                heard.push_back(source->GetSound()->Address());
        return heard;
    }
    // As the player would, by the button that he can reach.
    void TapUntilConnected() {
        const auto isAsked = [this] {
            return Get<Ui::IPanelService>().IsOpen(Global::PanelName::ReconnectionPanel);
        };
        Driving::Driver player(*Game);
        for (int attempt = 0; attempt < 3 && isAsked(); ++attempt) {
            player.Do("until ReconnectionPanel/Window/RetryButton 6");
            player.Do("tap ReconnectionPanel/Window/RetryButton");
            Run(1);
        }
        EXPECT_FALSE(isAsked());
    }

    LogCapture Log;
    Cardkeep::DrivenServer Server;
    std::optional<Cardkeep::Game> Game;
};
