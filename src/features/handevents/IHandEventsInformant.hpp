#pragma once

#include <optional>

namespace Features::HandEvents {

// Tells the rules of a hand which events run around the table. Without it, none does.
class IHandEventsInformant {
public:
    virtual ~IHandEventsInformant() = default;
    // Whether an Event Bar counts the event cards of a hand.
    virtual bool HasEventBar() const = 0;
    // Starts the Event Bar's count over, before a hand without event cards.
    virtual void ResetEventBarCards() = 0;
    // The hand total that the running Magic Number event looks for; none while there is no such event.
    virtual std::optional<int> MagicNumber() const = 0;
    virtual bool HasTournament() const = 0;
};

}
