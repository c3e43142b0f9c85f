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
    std::vector<int> GetBiomePricesForCurrentBiome(int index) const override {
        return GetAllBiomePrices(_biomeService->CurrentBiomeConfig().Value()->Number).at(index);
    }
    std::map<int, std::vector<int>> GetAllBiomePrices(int biomeNumber) const override {
        return Balance::TableOf<BuildMetaBuildingContainer>(*_globalBalanceService).GetAllPrices(biomeNumber);
    }

private:
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
