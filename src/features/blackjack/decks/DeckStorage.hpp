#pragma once

#include "features/blackjack/decks/DecksSaveLoadService.hpp"

namespace Features::BlackJack {

// Remembers which of the prepared hands comes next. Every change is saved.
class DeckStorage final : public engine::Object,
                          public SaveSystem::ISaveReader<DeckStorageData>,
                          public SaveSystem::ISaveWriter<DeckStorageData> {
public:
    int PreparedDeckIndex() const { return _data.PreparedDeckIndex; }
    bool TutorialDeckCompleted() const { return _data.TutorialDeckCompleted; }

    engine::Task<> IncrementPreparedDeckIndex();
    engine::Task<> ResetPrepareDeck();
    engine::Task<> CompleteTutorial();

    void ReadSave(const DeckStorageData* data) override { _data = data ? *data : DeckStorageData(); }
    void WriteSave(DeckStorageData& saveData) override { saveData = _data; }

private:
    DeckStorageData _data;
    engine::Inject<IDecksSaveLoadService> _decksSaveLoadService;
};

}
