#include "features/blackjack/decks/DeckStorage.hpp"

#include "logging/Log.hpp"

namespace Features::BlackJack {

engine::Task<> DeckStorage::IncrementPreparedDeckIndex() {
    const int next = _data.PreparedDeckIndex + 1;
    Log::Deck::Debug("Increment Tutorial deck index from {0} to {1}", _data.PreparedDeckIndex, next);
    _data.PreparedDeckIndex = next;
    return _decksSaveLoadService->Save();
}

engine::Task<> DeckStorage::ResetPrepareDeck() {
    Log::Deck::Debug("Reset Tutorial deck");
    _data = {};
    return _decksSaveLoadService->Save();
}

engine::Task<> DeckStorage::CompleteTutorial() {
    Log::Deck::Debug("Tutorial deck is completed");
    _data.TutorialDeckCompleted = true;
    return _decksSaveLoadService->Save();
}

}
