#pragma once

#include "features/collections/panel/CollectionCardViewBase.hpp"

namespace Features::Collections {

// The place of a card that the player doesn't own yet.
class PlaceHolderCardViewMonoComponent final : public CollectionCardViewBase {
    BOOST_DESCRIBE_CLASS(PlaceHolderCardViewMonoComponent, (CollectionCardViewBase), (), (), ())
};

}
