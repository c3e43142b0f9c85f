/*
 * Gives tests a running table and short calls to find, read and tap its objects. The driver needs
 * a started game, hence the order in the constructor; the final second lets the table settle.
 */
#pragma once

#include "blackjack/TableGame.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"

// The table as a new player sees and touches it.
class TableScreen : public TableGame {
protected:
    TableScreen() {
        Start();
        Driver.emplace(*Game);
        Run(1);
    }

    engine::SceneObject& Object(std::string_view name) { return Driver->Find(name); }
    std::string WordsOf(const std::string& name) { return Driver->Do("text " + name); }
    void Run(double seconds) { Loop().Run(seconds); }
    void Tap(const std::string& name) { Driver->Do("tap " + name); }

    std::optional<Driving::Driver> Driver;
};
