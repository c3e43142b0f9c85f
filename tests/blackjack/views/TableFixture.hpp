/*
 * Starts a whole game against a driven server for each test and stops once the deck can be tapped.
 * Tests then act through the driver and reach the scene's services through the scope taken from
 * the deck's view. Stored files and preferences are wiped before the game starts, so no test sees
 * another's progress.
 */
#pragma once

#include "blackjack/SkipTutorials.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/views/cards/CardView.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

// The table as it waits for the first tap of a new player, in virtual time.
class Table : public testing::Test {
protected:
    static void SetUpTestSuite() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        // The static makes this run once per process, even when several suites share the fixture.
        static const bool isAdded = (Cardkeep::AddGameContent(), true);
        ASSERT_TRUE(isAdded);
    }
    Table() {
        // The process id keeps test processes that run side by side out of each other's data.
        engine::SetDataFolder(testing::TempDir() + "cardkeep-table-" + std::to_string(getpid()));
        std::filesystem::remove_all(engine::DataFolder());
        engine::Preferences::RemoveAll();
        SkipTutorials();
        Game.emplace(Server.Connect());
        Driver.emplace(*Game);
        Driver->Do("until Deck 30");
        Driver->Do("run 1");
        _scope = &Object("DeckView").GetScope();
    }

    // What is bound for the table's scene.
    template <class Service>
    Service& Get() {
        return _scope->Get<Service>();
    }
    engine::SceneObject& Object(std::string_view name) { return Driver->Find(name); }
    std::string WordsOf(const std::string& name) { return Driver->Do("text " + name); }
    void Run(double seconds) { Game->Running().Loop().Run(seconds); }
    void Tap(const std::string& name) { Driver->Do("tap " + name); }

    LogCapture Log;
    // Declared before the game, so it is destroyed after it.
    Cardkeep::DrivenServer Server;
    std::optional<Cardkeep::Game> Game;
    std::optional<Driving::Driver> Driver;

private:
    engine::Scope* _scope = nullptr;
};
