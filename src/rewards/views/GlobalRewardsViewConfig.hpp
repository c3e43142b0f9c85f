#pragma once

#include "engine/templates/Templates.hpp"

namespace Rewards {

// The views of rewards that stand alone, such as in an offer.
struct GlobalRewardsViewConfig {
    static constexpr const char* FileName = "rewards/GlobalRewardsViewConfig";

    engine::TemplateHandle MoneyContainer, EnergyContainer, BoosterContainer, ChestContainer,
        CurrenciesContainer;
    // The glow behind a view.
    engine::TemplateHandle ShineContainer;
};
BOOST_DESCRIBE_STRUCT(GlobalRewardsViewConfig, (),
                      (MoneyContainer, EnergyContainer, BoosterContainer, ChestContainer, CurrenciesContainer,
                       ShineContainer))

}
