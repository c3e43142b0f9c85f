#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/decks/NetworkDealer.hpp"
#include "features/blackjack/decks/PreparedDeck.hpp"
#include "presentation/sounds/ISoundsService.hpp"

#include <optional>

namespace Features::BlackJack {

class BlackJackGameService final : public engine::Object, public IBlackJackGameService {
public:
    int HandCardsCount() const override { return _hand.CardsCount(); }
    std::pair<int, int> HandsCombo() const override { return _hand.GetHandsCombo(); }
    int CalculateHandValue() const override { return _resultCalculator.GetResult(); }
    void ResetHand() override { _hand.Reset(); }
    void UpdateLayoutForce() override { _cardLayoutService->UpdateLayoutStaticPositionsForce(); }
    engine::Task<> SpawnCardView(CardData cardData, engine::CancellationToken token) override;
    void Cleanup() override { _hand.Reset(); }
    std::vector<CardData> GetCardDeal() override;
    void AddCardToHand(const std::vector<CardData>& cards) override { _hand.AddToHand(cards); }
    engine::Task<> ForceResetToPreparedDeck() override { return _deckStorage->ResetPrepareDeck(); }
    void SetupDecks(const Deck& gameDeck, const PreparedDeck& tutorialDeck) override;
    engine::Task<> Initialize() override;
    engine::Task<> ConfirmCardDraw() override;

private:
    std::vector<CardData> DealFromDealer();
    engine::Task<> CompleteTutorialAtItsEnd();

    Hand _hand;
    const ResultCalculator _resultCalculator{_hand};
    Deck _gameDeck;
    std::optional<PreparedDeck> _tutorialDeck;
    engine::Inject<NetworkDealer> _dealer;
    engine::Inject<DeckStorage> _deckStorage;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
