#include "features/boosters/BoosterDefinitionContainer.hpp"

#include "logging/Log.hpp"

namespace Features::Boosters {

const BoosterDefinitionData* BoosterDefinitionContainer::Get(const std::string& id, int biomeNumber) const {
    if (Rows().empty())
        return nullptr;
    const BoosterDefinitionData* row = FindBy(&BoosterDefinitionData::ID, id);
    if (!row) {
        Log::Booster::Warn("Attempt to get Booster data with id null");
        row = &Rows().front();
    }
    if (biomeNumber >= row->StartLocationNumber)
        return row;
    Log::Booster::Warn("Booster start location number {0} > currentBiomeNumber {1}", row->StartLocationNumber,
                       biomeNumber);
    const auto fits = [biomeNumber](const auto& each) { return each.StartLocationNumber <= biomeNumber; };
    const auto last = std::ranges::find_if(Rows().rbegin(), Rows().rend(), fits);
    if (last != Rows().rend())
        return &*last;
    Log::Booster::Warn("Attempt to get Booster null");
    return &Rows().front();
}

}
