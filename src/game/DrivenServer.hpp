#pragma once

#include "backend/MemoryTransport.hpp"
#include "driver/Driver.hpp"
#include "game/Game.hpp"

namespace Cardkeep {

// A server in the same program for games that don't run in real time: its clock follows the game's, through
// restarts too.
class DrivenServer {
public:
    // Without a calendar no event starts by itself, so a test runs the same on every day.
    explicit DrivenServer(std::filesystem::path dataFile = {}, std::filesystem::path calendarFolder = {});

    BackEnd::ServerLine& Line() { return _line; }
    // What a game needs to reach this server.
    Game::Connect Connect();
    engine::DateTime Now() const { return _now; }
    // While no game runs: a running one has a clock of its own.
    void PassTime(engine::TimeSpan time) { _now += time; }
    // "server", "clock", "table", "setting" and "tutorial", and those that features bring.
    void AddCommands(Driving::Driver& driver, Game& game);

private:
    void SetClock(Game& game, const std::string& text);
    std::string ChangeTable(Driving::Driver::Words words);

    engine::DateTime _now;
    GameServers::GameServer _server;
    BackEnd::ServerLine _line;
    engine::Subscription _ticks;
};

}
