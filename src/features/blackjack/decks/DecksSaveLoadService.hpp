#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::BlackJack {

// How far a new player is in the prepared hands.
struct DeckStorageData {
    int PreparedDeckIndex = 0;
    bool TutorialDeckCompleted = false;
};
BOOST_DESCRIBE_STRUCT(DeckStorageData, (), (PreparedDeckIndex, TutorialDeckCompleted))

class IDecksSaveLoadService : public virtual SaveSystem::ISaveLoadServiceOf<DeckStorageData> {};

class DecksSaveLoadService final : public SaveSystem::SaveLoadServiceBase<DeckStorageData>,
                                   public IDecksSaveLoadService {
public:
    DecksSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Deck") {}
};

}
