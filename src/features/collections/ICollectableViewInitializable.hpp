#pragma once

#include "features/collections/CollectableCardModel.hpp"

namespace Features::Collections {

// A component that shows a card of the album; it stands on the templates of cards.
class ICollectableViewInitializable {
public:
    virtual ~ICollectableViewInitializable() = default;
    virtual void Initialize(const CollectableCardModel& model) = 0;
};

}
