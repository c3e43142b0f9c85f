#pragma once

#include "features/blackjack/cards/CardData.hpp"

#include <vector>

namespace Features::BlackJack {

// The hands that a new player is dealt before chance begins.
class PreparedDeck {
public:
    explicit PreparedDeck(std::vector<std::vector<CardData>> queue) : _queue(std::move(queue)) {}

    const std::vector<CardData>& GetCardsDeal(int index) const { return _queue.at(std::size_t(index)); }
    int Count() const { return int(_queue.size()); }

private:
    std::vector<std::vector<CardData>> _queue;
};

}
