#pragma once

namespace engine {
class Scope;
}

namespace Features::EventBar {

// The running Event Bar, to the table.
class IEventBarGameContentEntity {
public:
    virtual ~IEventBarGameContentEntity() = default;
    virtual engine::Scope& Container() = 0;
    // A new hand begins without marked cards.
    virtual void ResetCardsCounter() = 0;
};

}
