#pragma once

#include "engine/base/Event.hpp"
#include "features/collections/CollectableCardModel.hpp"

#include <map>
#include <vector>

namespace Features::Collections {

// The album of the running collection.
class ICollectableRuntimeDataService {
public:
    virtual ~ICollectableRuntimeDataService() = default;
    // By the set's index, in the order of the cards.
    virtual std::map<int, std::vector<CollectableCardModel>>& CardsModels() = 0;
    // Whether a set's reward was given, by its index.
    virtual std::map<int, bool>& CompleteSetsRewards() = 0;
    virtual bool CompletedAllSetsReward() const = 0;
    virtual void SetCompletedAllSetsReward(bool isCompleted) = 0;
    virtual int CountAllStars() const = 0;
    virtual void SetCountAllStars(int count) = 0;
    // From the second book on.
    virtual bool IsNewGame() const = 0;
    virtual void SetIsNewGame(bool isNewGame) = 0;
    virtual int TotalSets() const = 0;
    // Badges count again.
    virtual engine::Event<>& UpdateCounters() = 0;
    virtual void Cleanup() = 0;
};

}
