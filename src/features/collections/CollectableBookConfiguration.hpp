#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

#include <vector>

namespace Features::Collections {

struct CollectableCardData {
    std::string Name;
    engine::SpriteHandle CardImage;
    // Of a golden card, the farthest first: enlarged, it is drawn in depth.
    std::vector<engine::SpriteHandle> Layers;
};
BOOST_DESCRIBE_STRUCT(CollectableCardData, (), (Name, CardImage, Layers))

struct CollectableSetConfigData {
    std::string Name;
    engine::SpriteHandle Icon;
    engine::SpriteHandle Cover;
    // Behind the set's cards.
    engine::SpriteHandle CollectionPanelSprite;
    engine::Color NamePlateColor;
    engine::Color CardColorNameOutline;
    std::vector<CollectableCardData> Cards;
};
BOOST_DESCRIBE_STRUCT(CollectableSetConfigData, (),
                      (Name, Icon, Cover, CollectionPanelSprite, NamePlateColor, CardColorNameOutline, Cards))

// The album's sets and cards, in the order by which saves and the table "Collectable.Set" know them.
struct CollectableBookConfiguration {
    static constexpr const char* FileName = "collections/CollectableBookConfiguration";

    std::vector<CollectableSetConfigData> CollectableSets;
};
BOOST_DESCRIBE_STRUCT(CollectableBookConfiguration, (), (CollectableSets))

}
