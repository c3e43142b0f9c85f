#pragma once

namespace Features::BlackJack {

// The step that an Event Bar adds to the flow of the hands: between a hand's value and its result.
class IBlackJackEventBarState {
public:
    virtual ~IBlackJackEventBarState() = default;
};

}
