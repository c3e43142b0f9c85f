#pragma once

#include "engine/base/Object.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/decks/PreparedDeck.hpp"

#include <map>

namespace Features::BlackJack {

class DeckDataService final : public engine::Object, public IDeckDataService {
public:
    DeckDataService();

    Deck CreateGameDeck() const override { return _deck; }
    PreparedDeck CreatePreparedDeck() const override;
    int GetCardsCountInDeck() const override { return int(_deck.CardsList.size()); }
    int GetCardId(CardType cardType, CardValueType cardValueType) const override {
        return CardOf({cardType, cardValueType}).CardId;
    }

private:
    const CardData& CardOf(const Card& card) const;

    Deck _deck;
    std::map<Card, std::size_t> _places;
    engine::Config<PreparedDecksConfig> _preparedConfig;
};

}
