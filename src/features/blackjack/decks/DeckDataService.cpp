#include "features/blackjack/decks/DeckDataService.hpp"

#include "features/blackjack/decks/PreparedDeck.hpp"

#include <algorithm>

namespace Features::BlackJack {

const CardData* Deck::Find(int cardId) const {
    const auto card = std::ranges::find(CardsList, cardId, &CardData::CardId);
    return card == CardsList.end() ? nullptr : &*card;
}

DeckDataService::DeckDataService() {
    const engine::Config<DeckSettingsConfig> settings;
    for (const SingleCardConfigData& card : settings->Cards) {
        if (!_places.try_emplace({card.ColorType, card.CardValueType}, _deck.CardsList.size()).second)
            throw std::invalid_argument("config/blackjack/Deck.json holds a card twice: " +
                                        engine::TextForm<Card>::ToText({card.ColorType, card.CardValueType}));
        _deck.CardsList.push_back({card.Id, {card.Value, 0}, card.CardValueType, card.ColorType});
    }
}

PreparedDeck DeckDataService::CreatePreparedDeck() const {
    std::vector<std::vector<CardData>> hands;
    for (const std::vector<Card>& cards : _preparedConfig->Hands) {
        std::vector<CardData>& hand = hands.emplace_back();
        for (const Card& card : cards)
            hand.push_back(CardOf(card));
    }
    return PreparedDeck(std::move(hands));
}

const CardData& DeckDataService::CardOf(const Card& card) const {
    const auto place = _places.find(card);
    if (place == _places.end())
        throw std::out_of_range("The deck has no " + engine::TextForm<Card>::ToText(card));
    return _deck.CardsList[place->second];
}

}
