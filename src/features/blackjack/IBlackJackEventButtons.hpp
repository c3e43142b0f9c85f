#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/blackjack/EventButton.hpp"
#include "features/blackjack/EventButtonData.hpp"

namespace Features::BlackJack {

// What timed content needs of the table, whether the table is there or not.
class IBlackJackEventButtons {
public:
    virtual ~IBlackJackEventButtons() = default;
    // Whether the table waits for the player: no hand is being dealt, and no window lies over it.
    virtual bool IsQuiet() const = 0;
    virtual engine::Task<> WaitUntilQuiet(engine::CancellationToken token) = 0;
    // Ends when the hand that is being played is settled, with the game that it may have won; at once between
    // two hands.
    virtual engine::Task<> WaitForHand(engine::CancellationToken token) = 0;
    virtual EventButton AddEventButton(EventButtonData data) = 0;
    // Lets it pop away; ends when it is gone. Dropping the value takes it away at once.
    virtual engine::Task<> RemoveEventButton(EventButton button) = 0;
};

}
