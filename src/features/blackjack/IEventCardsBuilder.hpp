#pragma once

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

struct CardData;

// Marks the cards of an event when they are dealt.
class IEventCardsBuilder {
public:
    virtual ~IEventCardsBuilder() = default;
    virtual void Build(Foundation::Actor& cardView, const CardData& cardData) = 0;
};

}
