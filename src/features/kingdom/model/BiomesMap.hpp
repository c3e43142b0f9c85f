#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomesMap.hpp"

#include <map>

namespace Features::Kingdom {

class BiomesMap final : public engine::Object, public IBiomesMap {
public:
    void Initialize() override;
    const std::vector<Balance::QueueKingdomsData>& GetMaps() const override { return _kingdomsData; }
    bool BiomeContainerExist(int number) const override { return NearestTo(number).Number == number; }
    std::optional<int> NextAfter(int number) const override;
    engine::Task<std::shared_ptr<const BiomeConfig>> LoadConfig(int number,
                                                                engine::CancellationToken token) override;
    void UnloadConfig(int number) override { _configs.erase(number); }
    engine::Task<std::optional<engine::TemplateHandle>>
    LoadMapActor(int number, engine::CancellationToken token) override;

private:
    // The kingdom of this number or the next lower one; the first when there is none.
    const Balance::QueueKingdomsData& NearestTo(int number) const;
    // What it looks like and is called. A kingdom that is missing in the queue has its island still, or else
    // that of the nearest.
    Balance::QueueKingdomsData KingdomOf(int number) const;

    std::vector<Balance::QueueKingdomsData> _kingdomsData; // by their numbers
    std::map<int, std::shared_ptr<const BiomeConfig>> _configs;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
