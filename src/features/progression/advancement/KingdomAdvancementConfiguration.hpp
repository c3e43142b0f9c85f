#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/templates/Templates.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"
#include "ui/panels/PanelData.hpp"

#include <map>

namespace Features::Progression {

struct KingdomAdvancementCardLook {
    engine::SpriteHandle Icon;
    // Of its value, at the top and at the foot of the letters.
    engine::Color StartColor, EndColor;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementCardLook, (), (Icon, StartColor, EndColor))

// What the cards of the kingdom's advancement look like, and the panels that show them.
struct KingdomAdvancementConfiguration {
    static constexpr const char* FileName = "progression/KingdomAdvancementConfiguration";

    engine::TemplateHandle Card;
    std::map<KingdomAdvancementCardType, KingdomAdvancementCardLook> Looks;
    std::map<Rewards::MainRewardType, engine::SpriteHandle> BonusIcons;
    std::vector<Ui::PanelData> Panels;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementConfiguration, (), (Card, Looks, BonusIcons, Panels))

}
