#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Collections {

// A card of the album, owned or not.
struct CollectableCardModel {
    int IndexCard = 0;
    int IndexSet = 0;
    int CountStars = 0;
    bool IsOpened = false;
    // Owned and not yet looked at.
    bool IsNew = false;
    bool IsGolden = false;
    int CountDuplicates = 0;
    // Marked for the next exchange.
    int SelectedDuplicates = 0;
};
BOOST_DESCRIBE_STRUCT(CollectableCardModel, (),
                      (IndexCard, IndexSet, CountStars, IsOpened, IsNew, IsGolden, CountDuplicates,
                       SelectedDuplicates))

}
