#pragma once

namespace Features::EventBar {

// The Event Bar on the table's screen: its points and the rewards that they lead to.
class IEventPointsBar {
public:
    virtual ~IEventPointsBar() = default;
    // Draws everything anew.
    virtual void Initialize() = 0;
};

}
