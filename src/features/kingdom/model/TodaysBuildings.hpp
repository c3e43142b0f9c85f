#pragma once

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/BiomeData.hpp"
#include "features/kingdom/IBiomeInformant.hpp"

namespace Features::Kingdom {

// The current kingdom's buildings. Which there are, how high they can be and what that costs comes from the
// content; the levels, the damage and the prices that he came for are the player's, as far as they still fit.
BiomeData TodaysBuildings(const BiomeConfig& kingdom, const IBiomeInformant& informant,
                          const BiomeData& built = {});

}
