#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <map>

namespace Rewards {

// What the player is shown of the event whose currency is changed into coins.
struct LostWalletConfig {
    static constexpr const char* FileName = "rewards/LostWalletConfig";
    using Pictures = std::map<Features::GlobalEvents::ContentType, engine::SpriteHandle>;

    Pictures GameModeIcons, CurrencyIcons, GameModeTitles;
    engine::TemplateHandle MoneyRewardViewContainer;
};
BOOST_DESCRIBE_STRUCT(LostWalletConfig, (),
                      (GameModeIcons, CurrencyIcons, GameModeTitles, MoneyRewardViewContainer))

}
