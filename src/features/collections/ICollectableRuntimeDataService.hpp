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
    // Those that the player has not looked at yet.
    virtual int CountNewCards() = 0;
    // Badges count again.
    virtual engine::Event<>& UpdateCounters() = 0;
};

}
