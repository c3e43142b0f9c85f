#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/model/BuildMetaBuildingContainer.hpp"

namespace Features::Kingdom {

class BiomeInformant final : public engine::Object, public IBiomeInformant {
public:
    // A building that the table lacks costs as much as the one before it.
    std::vector<int> GetBiomePricesForCurrentBiome(int index) const override {
        const auto prices = GetAllBiomePrices(_biomeService->CurrentBiomeConfig().Value()->Number);
        const auto next = prices.upper_bound(index);
        return (next == prices.begin() ? next : std::prev(next))->second;
    }
    std::map<int, std::vector<int>> GetAllBiomePrices(int biomeNumber) const override {
        return Balance::TableOf<BuildMetaBuildingContainer>(*_globalBalanceService).GetAllPrices(biomeNumber);
    }

private:
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
