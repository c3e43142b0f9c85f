#pragma once

#include "features/blackjack/EventButton.hpp"
#include "game/Game.hpp"

#include <vector>

namespace Gallery {

// Fills the blackjack table with everything that can be on it at once: all events, offers and boosters, a
// hand, the longest countdowns and great numbers. Whatever is added to the table is looked at here.
class CrowdedTable {
public:
    // Lets the game run to its table first. The buttons stay as long as this object.
    explicit CrowdedTable(Cardkeep::Game& game);

private:
    void WaitForTap();
    void MakeRich();
    void AddButtons();
    // What other features put on the screen by themselves.
    void AddPlates();
    void DealHand();
    template <class Service>
    Service& Get() {
        return _game.Running().GetScope().Get<Service>();
    }

    Cardkeep::Game& _game;
    std::vector<Features::BlackJack::EventButton> _buttons;
};

}
