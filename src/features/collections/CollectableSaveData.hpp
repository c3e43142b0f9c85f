#pragma once

#include "features/collections/CollectableCardModel.hpp"
#include "foundation/values/Moment.hpp"
#include "rewards/kinds/MainRewardType.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

#include <map>

namespace Features::Collections {

// An exchange offer that was used, and when it can be used again.
struct CollectableExchangeCounterSaveData {
    Foundation::Moment endTime;
    int index = 0;
    bool operator==(const CollectableExchangeCounterSaveData&) const = default;
};
BOOST_DESCRIBE_STRUCT(CollectableExchangeCounterSaveData, (), (endTime, index))

// A chest that the player has paid with spare cards. The id names the exchange for ever.
struct CollectableExchangedChest {
    Rewards::MainRewardType ChestType{};
    std::string CallId;
};
BOOST_DESCRIBE_STRUCT(CollectableExchangedChest, (), (ChestType, CallId))

// The player's album. It outlasts the runs of the event.
struct CollectableSaveData {
    // None in a record of the time when there was but one: that is today's album.
    std::string AlbumId;
    int FormerAlbums = 0;
    // By the set's index, in the order of the cards.
    std::map<int, std::vector<CollectableCardModel>> CardsModels;
    std::map<int, bool> CompleteSetsRewards;
    bool CompletedAllSetsReward = false;
    int CountStars = 0;
    bool IsNewGame = false;
    std::vector<CollectableExchangeCounterSaveData> ExchangeCounterSaveData;
    int CountExchanges = 0;
    // Saved together with their payment; they leave when the give-out has them.
    std::vector<CollectableExchangedChest> ExchangedChests;
    // The last chests whose cards are in the album. Should one be opened again after the game was killed, it
    // gives none.
    std::vector<std::string> OpenedChests;
};
BOOST_DESCRIBE_STRUCT(CollectableSaveData, (),
                      (CardsModels, CompleteSetsRewards, CompletedAllSetsReward, CountStars, IsNewGame,
                       ExchangeCounterSaveData, CountExchanges, ExchangedChests, OpenedChests, AlbumId,
                       FormerAlbums))

struct CollectableStorageData {
    Collections::CollectableSaveData CollectableSaveData;
};
BOOST_DESCRIBE_STRUCT(CollectableStorageData, (), (CollectableSaveData))

class CollectableNakamaSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<CollectableStorageData> {
public:
    CollectableNakamaSaveLoadService() : SaveLoadServiceBase("Event", "Collectable") {}
};

}
