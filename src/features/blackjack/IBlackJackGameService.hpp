/*
 * Splits a hand into its data and its views: GetCardDeal and AddCardToHand pass whole lists of
 * CardData, while SpawnCardView takes a single card and can be awaited or cancelled by its token.
 */
#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/blackjack/cards/CardData.hpp"

#include <utility>
#include <vector>

namespace Features::BlackJack {

// Only references to these two appear below, so a declaration is enough here; code that builds
// them needs their full headers.
struct Deck;
class PreparedDeck;

// The hand on the table and where its cards come from.
class IBlackJackGameService {
public:
    virtual ~IBlackJackGameService() = default;
    virtual int HandCardsCount() const = 0;
    // The numbers of the first two cards.
    virtual std::pair<int, int> HandsCombo() const = 0;
    virtual int CalculateHandValue() const = 0;
    virtual void ResetHand() = 0;
    virtual void UpdateLayoutForce() = 0;
    virtual engine::Task<> SpawnCardView(CardData cardData, engine::CancellationToken token) = 0;
    virtual void Cleanup() = 0;
    virtual std::vector<CardData> GetCardDeal() = 0;
    virtual void AddCardToHand(const std::vector<CardData>& cards) = 0;
    // Takes no token, so a caller can't cancel it through this call.
    virtual engine::Task<> ForceResetToPreparedDeck() = 0;
    virtual void SetupDecks(const Deck& gameDeck, const PreparedDeck& tutorialDeck) = 0;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> ConfirmCardDraw() = 0;
};

}
