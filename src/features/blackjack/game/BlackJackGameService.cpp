#include "features/blackjack/game/BlackJackGameService.hpp"

#include "features/blackjack/decks/PreparedDeck.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

void BlackJackGameService::SetupDecks(const Deck& gameDeck, const PreparedDeck& tutorialDeck) {
    _gameDeck = gameDeck;
    _tutorialDeck = tutorialDeck;
}

Task<> BlackJackGameService::Initialize() {
    if (!_deckStorage->TutorialDeckCompleted())
        co_await CompleteTutorialAtItsEnd();
}

Task<> BlackJackGameService::ConfirmCardDraw() {
    if (_deckStorage->TutorialDeckCompleted())
        co_return;
    const Task<> save = _deckStorage->IncrementPreparedDeckIndex();
    co_await CompleteTutorialAtItsEnd();
    co_await save;
}

Task<> BlackJackGameService::CompleteTutorialAtItsEnd() {
    if (_deckStorage->PreparedDeckIndex() >= _tutorialDeck->Count())
        return _deckStorage->CompleteTutorial();
    return {};
}

std::vector<CardData> BlackJackGameService::GetCardDeal() {
    try {
        if (_deckStorage->TutorialDeckCompleted())
            return DealFromDealer();
        return _tutorialDeck->GetCardsDeal(_deckStorage->PreparedDeckIndex());
    } catch (const std::exception& error) {
        Log::Deck::Error("Cant get Deal {}", error.what());
        return DealFromDealer();
    }
}

std::vector<CardData> BlackJackGameService::DealFromDealer() {
    std::vector<CardData> cards;
    for (const int cardId : _dealer->GetHand()) {
        const CardData* card = _gameDeck.Find(cardId);
        cards.push_back(card ? *card : CardData());
    }
    return cards;
}

Task<> BlackJackGameService::SpawnCardView(CardData cardData, CancellationToken token) {
    const auto cardView = _cardViewService->SpawnCard(cardData);
    if (!cardView)
        co_return; // nobody looks
    _cardLayoutService->AddCard(*cardView);
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackStartMoveCard,
                              SoundType::Sound);
    co_await _cardLayoutService->UpdateLayoutStaticPositions(cardView, token);
}

}
