#pragma once

#include <map>
#include <vector>

namespace Features::Kingdom {

// Reads what buildings cost.
class IBiomeInformant {
public:
    virtual ~IBiomeInformant() = default;
    virtual std::vector<int> GetBiomePricesForCurrentBiome(int index) const = 0;
    // The prices of each level, by the building's index.
    virtual std::map<int, std::vector<int>> GetAllBiomePrices(int biomeNumber) const = 0;
};

}
